/**
 * What a browser does with a touch by itself, as a setting of a gesture. The types of gestures don't know it, and the
 * property of that name at a detector is lost with each new setting.
 */
export const TOUCH_ACTION: string = 'touchAction';
