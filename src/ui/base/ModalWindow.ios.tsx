import { createContext, use, useEffect, useState } from 'react';
import type { ModalProps } from 'react-native';
import { ModalWindow as SystemWindow } from './ModalWindow.native';
import { joinLine, type WindowLine } from './windowLine';

const LineContext = createContext<WindowLine>([]);

/** The layer in which a dialog lies. It waits until no other one lies in its place. */
export function ModalWindow({ visible = false, children, ...rest }: ModalProps) {
  const line = use(LineContext);
  const [lineAbove] = useState<WindowLine>(() => []);
  const [isOpen, setOpen] = useState(false);
  const [turn] = useState(() => joinLine(line, setOpen));

  useEffect(() => turn.want(visible), [turn, visible]);
  useEffect(() => turn.leave, [turn]);

  return (
    <SystemWindow
      {...rest}
      visible={isOpen}
      // The first thing that is heard of a window, before it fades in.
      onOrientationChange={turn.hasBegun}
      onShow={turn.hasCome}
      onDismiss={turn.hasGone}
    >
      <LineContext value={lineAbove}>{children}</LineContext>
    </SystemWindow>
  );
}
