// Nothing to do in browsers: they write a time zone's offset themselves.
export {};
