import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type ModalOptions, ModalView } from './ModalView';

interface ModalRequest {
  content: ReactNode;
  key?: string;
  options: ModalOptions;
}

interface ModalContextValue {
  /** Shows a dialog, after those that were asked for before it. */
  showModal: (
    content: ReactNode,
    options?: ModalOptions & {
      /** A request whose key is shown or waiting already is dropped. */
      key?: string;
    },
  ) => void;
  /** Closes the dialog; the callback runs once it has gone. It also serves as a press handler. */
  hideModal: (afterHide?: unknown) => void;
  /** True until the dialog has gone altogether. */
  isVisible: boolean;
}

export const ModalContext = createContext<ModalContextValue>({
  showModal: () => {},
  hideModal: () => {},
  isVisible: false,
});

export const useModal = () => useContext(ModalContext);

interface ModalState {
  /** The first one is shown, the others wait. */
  requests: ModalRequest[];
  /** How far the first one is. */
  phase: 'shown' | 'closing' | 'gone';
}

const noRequests: ModalState = { requests: [], phase: 'shown' };

/** Shows the app's dialogs above everything else, one at a time. */
export function ModalProvider({ children }: { children: ReactNode }) {
  const [{ requests, phase }, setState] = useState(noRequests);
  const afterHide = useRef<() => void>(undefined);
  const [current] = requests;

  const showModal: ModalContextValue['showModal'] = (content, { key, ...options } = {}) =>
    setState((state) => {
      const isKnown = key && state.requests.some((request) => request.key === key);
      return isKnown ? state : { ...state, requests: [...state.requests, { content, key, options }] };
    });

  const hideModal: ModalContextValue['hideModal'] = (callback) => {
    if (typeof callback === 'function') afterHide.current = () => callback();
    setState((state) =>
      state.requests.length > 0 && state.phase === 'shown' ? { ...state, phase: 'closing' } : state,
    );
  };

  useEffect(() => {
    if (phase !== 'gone') return;
    // The device has to take the dialog's window away before it can open another one, whoever asks for it.
    const timer = setTimeout(() => {
      const callback = afterHide.current;
      afterHide.current = undefined;
      callback?.();
      setState((state) => ({ requests: state.requests.slice(1), phase: 'shown' }));
    });
    return () => clearTimeout(timer);
  }, [phase]);

  return (
    <ModalContext value={{ showModal, hideModal, isVisible: current !== undefined }}>
      {children}
      {current && phase !== 'gone' && (
        <ModalView
          closing={phase === 'closing'}
          {...current.options}
          onClose={hideModal}
          onClosed={() => setState((state) => ({ ...state, phase: 'gone' }))}
        >
          {current.content}
        </ModalView>
      )}
    </ModalContext>
  );
}
