declare module '*.html' {
  const text: string;
  export default text;
}

declare module 'pdfjs-dist/legacy/build/*.min.mjs' {
  const text: string;
  export default text;
}
