import { useSyncExternalStore } from 'react';
import { announce } from './screenReader';

export interface FlashMessage {
  message: string;
  description?: string;
  /** In milliseconds. */
  duration?: number;
  type: 'success' | 'danger' | 'warning' | 'default';
  /** Leaves the button at the screen's lower edge free. */
  aboveButton?: boolean;
}

const DEFAULT_DURATION = 2000;

let shown: FlashMessage | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
const subscribers = new Set<() => void>();

function show(message: FlashMessage | null) {
  clearTimeout(timer);
  shown = message;
  for (const notify of subscribers) notify();
}

/** Shows a message in place of the one that is up. */
export function showMessage(message: FlashMessage) {
  show(message);
  announce(message.message);
  timer = setTimeout(hideMessage, message.duration ?? DEFAULT_DURATION);
}

export function hideMessage() {
  show(null);
}

/** Hides this message, but not another one that has taken its place. */
export function withdrawMessage(message: string) {
  if (shown?.message === message) hideMessage();
}

function subscribe(notify: () => void) {
  subscribers.add(notify);
  return () => {
    subscribers.delete(notify);
  };
}

/** For the one view that draws the messages. */
export function useFlashMessage(): FlashMessage | null {
  return useSyncExternalStore(subscribe, () => shown);
}
