import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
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
  closing: boolean;
  /** How many have been shown and closed. */
  gone: number;
}

const noRequests: ModalState = { requests: [], closing: false, gone: 0 };

/** Shows the app's dialogs above everything else, one at a time. */
export function ModalProvider({ children }: { children: ReactNode }) {
  const [{ requests, closing, gone }, setState] = useState(noRequests);
  const afterHide = useRef<() => void>(undefined);
  const [current] = requests;

  const showModal: ModalContextValue['showModal'] = (content, { key, ...options } = {}) =>
    setState((state) => {
      const isKnown = key && state.requests.some((request) => request.key === key);
      return isKnown ? state : { ...state, requests: [...state.requests, { content, key, options }] };
    });

  const hideModal: ModalContextValue['hideModal'] = (callback) => {
    if (typeof callback === 'function') afterHide.current = () => callback();
    setState((state) => ({ ...state, closing: state.requests.length > 0 }));
  };

  const showNext = () => {
    const callback = afterHide.current;
    afterHide.current = undefined;
    callback?.();
    setState((state) => ({ requests: state.requests.slice(1), closing: false, gone: state.gone + 1 }));
  };

  return (
    <ModalContext value={{ showModal, hideModal, isVisible: current !== undefined }}>
      {children}
      {current && (
        <ModalView key={gone} closing={closing} {...current.options} onClose={hideModal} onClosed={showNext}>
          {current.content}
        </ModalView>
      )}
    </ModalContext>
  );
}
