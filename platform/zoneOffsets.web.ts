// Browsers write a time zone's offset themselves.
export {};
