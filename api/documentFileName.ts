/** The name under which `runSagaBlobApi` saves a downloaded document. */
export function documentFileName(title: string, extension: string) {
  return `${title}.${extension}`;
}
