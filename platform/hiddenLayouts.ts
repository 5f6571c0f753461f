// Nothing to do on phones: they keep the layout of a screen that lies behind another one.
export {};
