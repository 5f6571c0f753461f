import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { Layer } from './Layer';
import { Layers } from './Layers';
import { type ModalOptions, ModalView } from './ModalView';

interface ModalRequest {
  id: number;
  content: ReactNode;
  key?: string;
  options: ModalOptions;
}

interface ModalContextValue {
  /** Shows a dialog, after those that were asked for before it. */
  showModal: (
    content: ReactNode,
    options?: ModalOptions & {
      /** If a dialog with this key is shown or waiting already, the new one is dropped. */
      key?: string;
    },
  ) => void;
  /** Closes the dialog. A function given as `afterHide` runs once the dialog has gone; a press event is ignored. */
  hideModal: (afterHide?: unknown) => void;
  /** Whether a dialog shows. Stays true until the dialog has faded out. */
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
  isClosing: boolean;
}

const noRequests: ModalState = { requests: [], isClosing: false };

/** Shows the app's dialogs above everything else, one at a time. */
export function ModalProvider({ children }: { children: ReactNode }) {
  const [{ requests, isClosing }, setState] = useState(noRequests);
  const requestCount = useRef(0);
  const afterHide = useRef<() => void>(undefined);
  const [current] = requests;

  const showModal: ModalContextValue['showModal'] = (content, { key, ...options } = {}) => {
    requestCount.current += 1;
    const request = { id: requestCount.current, content, key, options };
    setState((state) => {
      const isKnown = key && state.requests.some((other) => other.key === key);
      return isKnown ? state : { ...state, requests: [...state.requests, request] };
    });
  };

  const hideModal: ModalContextValue['hideModal'] = (callback) => {
    if (typeof callback === 'function') afterHide.current = () => callback();
    setState((state) => ({ ...state, isClosing: state.requests.length > 0 }));
  };

  const showNext = () => {
    const callback = afterHide.current;
    afterHide.current = undefined;
    setState((state) => ({ requests: state.requests.slice(1), isClosing: false }));
    callback?.();
  };

  return (
    <ModalContext value={{ showModal, hideModal, isVisible: current !== undefined }}>
      <Layers>
        {children}
        {current && (
          <Layer>
            <ModalView
              key={current.id}
              {...current.options}
              closing={isClosing}
              onClose={hideModal}
              onClosed={showNext}
            >
              {current.content}
            </ModalView>
          </Layer>
        )}
      </Layers>
    </ModalContext>
  );
}
