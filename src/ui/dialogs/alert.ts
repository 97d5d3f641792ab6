import { atom, getDefaultStore } from 'jotai';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

type AlertOptions = {
  title: string;
  message?: string;
  /** Without any, the learner can only agree. */
  buttons?: AlertButton[];
};

export type Alert = AlertOptions & { id: number };

/** Alerts that wait for an answer; the first one shows. */
export const alertsAtom = atom<Alert[]>([]);

const store = getDefaultStore();
let lastId = 0;

/** Asks the learner something that can't wait. */
export function showAlert(options: AlertOptions) {
  lastId += 1;
  const alert = { ...options, id: lastId };
  store.set(alertsAtom, (alerts) => [...alerts, alert]);
}

/** Takes an alert away and does what its button says. */
export function answerAlert(id: number, button?: AlertButton) {
  store.set(alertsAtom, (alerts) => alerts.filter((alert) => alert.id !== id));
  button?.onPress?.();
}
