import { File, Paths } from 'expo-file-system';
import { failIfAsked } from './journal';

const SDK = 'documents';

const fileOf = (fileName: string) => new File(Paths.document, fileName);

/** Downloaded documents, by file name. */
export const documents = {
  /** Replaces a document of the same name. Gives the path, which a view can read. */
  async save(bytes: ArrayBuffer, fileName: string): Promise<string> {
    failIfAsked(SDK, 'save');
    const file = fileOf(fileName);
    file.create({ overwrite: true });
    file.write(new Uint8Array(bytes));
    return file.uri;
  },
  async remove(fileName: string): Promise<void> {
    failIfAsked(SDK, 'remove');
    const file = fileOf(fileName);
    if (file.exists) file.delete();
  },
};
