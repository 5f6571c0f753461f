// A phone keeps the layout of a screen that lies behind another one.
export {};
