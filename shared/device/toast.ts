import { type FlashMessage, hideMessage, showMessage, withdrawMessage } from '@/platform/flashMessage';

/** The kinds of toast, as the message view names them. */
export const TOAST_TYPE = {
  SUCCESS: 'success',
  ERROR: 'danger',
  WARNING: 'warning',
  STANDARD: 'default',
} as const;
export type ToastType = (typeof TOAST_TYPE)[keyof typeof TOAST_TYPE];

const durationInMilliSeconds = 6000;

const show =
  (type: ToastType) => (message: string, description?: string, place?: Pick<FlashMessage, 'aboveButton'>) =>
    showMessage({ message, description, duration: durationInMilliSeconds, type, ...place });

/** A short line that the customer sees for a few seconds, wherever they are. */
export const toast = {
  success: show(TOAST_TYPE.SUCCESS),
  error: show(TOAST_TYPE.ERROR),
  warning: show(TOAST_TYPE.WARNING),
  standard: show(TOAST_TYPE.STANDARD),
  /** Takes away whatever toast is up. */
  hide: hideMessage,
  /** Takes away one toast, unless another one is up by now. */
  withdraw: withdrawMessage,
};
