/**
 * The name of a gesture's setting: what a browser may still do with a touch by itself, such as scrolling. It is typed
 * as `string`, since the types of gestures lack it. A `GestureDetector` takes the setting too, but loses it when its
 * gesture changes.
 */
export const TOUCH_ACTION: string = 'touchAction';
