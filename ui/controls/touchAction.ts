/**
 * A setting of gestures: what a browser may still do with a touch by itself, such as scrolling. The name is typed as
 * `string`, since the types of gestures lack it. Set on a `GestureDetector`, it gets lost when the gesture changes.
 */
export const TOUCH_ACTION: string = 'touchAction';
