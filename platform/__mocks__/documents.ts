/** The names of the saved documents. */
export const files = new Set<string>();

/** The device's documents, without a device. */
export const documents = {
  save: jest.fn(async (_bytes: ArrayBuffer, name: string) => {
    files.add(name);
    return `file:///documents/${name}`;
  }),
  remove: jest.fn(async (name: string) => {
    files.delete(name);
  }),
  removeAll: jest.fn(async () => files.clear()),
};
