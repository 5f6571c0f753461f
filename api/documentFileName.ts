/** Under this name `documents` keeps what `runSagaBlobApi` downloads. */
export function documentFileName(title: string, extension: string) {
  return `${title}.${extension}`;
}
