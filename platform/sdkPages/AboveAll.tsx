import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface AboveAllProps {
  /** Called when the customer goes back with the phone's or the browser's own button. */
  onBack: () => void;
  /** For screen readers. */
  title: string;
  children: ReactNode;
}

/** Another company's pages lie over everything that the app draws. */
export const AboveAll = ({ onBack, children }: AboveAllProps) => (
  <Modal animationType="fade" onRequestClose={onBack}>
    {children}
  </Modal>
);
