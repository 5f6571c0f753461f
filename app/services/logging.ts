export function ddDebug(_message: string) {}
