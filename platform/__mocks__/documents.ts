/** Where the device would keep a document, without one. */
export const documents = {
  save: jest.fn(async (_bytes: ArrayBuffer, name: string) => `file:///documents/${name}`),
  remove: jest.fn(async () => {}),
};
