import {
  createContext,
  createElement,
  type ReactNode,
  use,
  useLayoutEffect,
  useState,
} from 'react';
import { isAndroid } from './nativeModules';

/* The system's side of React Native's modals, whose own JavaScript runs. */

/** Milliseconds in which a window of an iPhone comes or goes. */
const FADE = 400;

/** How much longer a busy iPhone needs for that. */
export const windows = { delay: 0 };

type WindowProps = {
  visible?: boolean;
  animationType?: string;
  onOrientationChange?: (event: object) => void;
  onShow?: () => void;
  onDismiss?: () => void;
};

/** Over the app, or over one of its windows. An iPhone has room for a single window there. */
type Place = { ground?: SystemWindow; taken?: SystemWindow };

class SystemWindow {
  readonly above: Place = { ground: this };
  private phase?: 'coming' | 'there' | 'going';
  /** The library asks once, and takes its window for shown whatever becomes of it. */
  private isAsked = false;
  private props: WindowProps = {};

  constructor(
    private readonly place: Place,
    private readonly setOpen: (isOpen: boolean) => void,
  ) {}

  update(props: WindowProps) {
    this.props = props;
    const isWanted = props.visible === true;
    if (isWanted === this.isAsked) return;
    this.isAsked = isWanted;
    if (isWanted) this.present();
    else this.dismiss();
  }

  private present() {
    const { ground, taken } = this.place;
    if (taken === this) console.error('iOS ends an app that shows a window twice.');
    if (!isAndroid && (taken || (ground && ground.phase !== 'there'))) return;
    this.place.taken = this;
    this.phase = 'coming';
    // An iPhone lays out what it begins to show, and tells the library.
    if (!isAndroid) {
      const nativeEvent = { orientation: 'portrait' };
      setTimeout(() => this.props.onOrientationChange?.({ nativeEvent }));
    }
    this.fade(() => {
      this.phase = 'there';
      this.setOpen(true);
      this.props.onShow?.();
    });
  }

  private dismiss() {
    if (!this.phase) return;
    if (!isAndroid && (this.phase === 'coming' || this.above.taken)) {
      const hindrance = this.phase === 'coming' ? 'is still coming' : 'has another one above it';
      console.error(`iOS keeps a window that ${hindrance}, and the app can't be touched.`);
      return;
    }
    this.phase = 'going';
    this.setOpen(false);
    this.fade(() => {
      this.phase = undefined;
      if (this.place.taken === this) this.place.taken = undefined;
      this.props.onDismiss?.();
    });
  }

  private fade(end: () => void) {
    if (isAndroid) end();
    else setTimeout(end, windows.delay + (this.props.animationType === 'none' ? 0 : FADE));
  }
}

const PlaceContext = createContext<Place>({});

function ModalHostView({ children, ...props }: WindowProps & { children?: ReactNode }) {
  const place = use(PlaceContext);
  const [isOpen, setOpen] = useState(false);
  const [window] = useState(() => new SystemWindow(place, setOpen));
  useLayoutEffect(() => window.update(props));
  // Nobody hears any more from a window whose view is gone.
  useLayoutEffect(() => () => window.update({ animationType: 'fade' }), [window]);
  return createElement(
    'ModalHostView',
    // What comes or goes can't be touched.
    { ...props, 'aria-hidden': !isOpen },
    createElement(PlaceContext, { value: window.above }, children),
  );
}

jest.doMock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => ({
  __esModule: true,
  default: ModalHostView,
}));
