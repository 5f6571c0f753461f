/**
 * Gestures have a setting for what a browser may still do with a touch by itself, such as scrolling. This is its name,
 * typed as `string` since the types of gestures lack it. Set it on the gesture: a `GestureDetector` takes it too, but
 * loses it when its gesture changes.
 */
export const TOUCH_ACTION: string = 'touchAction';
