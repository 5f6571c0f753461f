import { documents } from './documents';

jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: class {},
  File: class {
    create() {}
    write = () => Promise.reject(new Error('The disk is full'));
  },
}));

test('a document counts as saved only once it is written', async () => {
  await expect(documents.save(new ArrayBuffer(1), 'agreement.pdf')).rejects.toThrow('The disk is full');
});
