import { createElement, useEffect } from 'react';
import type { ModalProps } from 'react-native';

/** The preset's own never says that it has come or gone, and on an iPhone dialogs wait for that. */
export default function Modal({ visible = true, onShow, onDismiss, ...props }: ModalProps) {
  useEffect(() => {
    if (!visible) return;
    onShow?.({} as never);
    return onDismiss;
  }, [visible, onShow, onDismiss]);
  return visible ? createElement('Modal', props) : null;
}
