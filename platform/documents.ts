import { Directory, File, Paths } from 'expo-file-system';
import { failIfAsked } from './journal';

const SDK = 'documents';

const folder = () => new Directory(Paths.document, 'downloads');
const fileOf = (fileName: string) => new File(folder(), fileName);

/** Downloaded documents, by file name. */
export const documents = {
  /** Replaces a document of the same name. Returns the path with which `read` finds it. */
  async save(bytes: ArrayBuffer, fileName: string): Promise<string> {
    failIfAsked(SDK, 'save');
    const file = fileOf(fileName);
    file.create({ overwrite: true, intermediates: true });
    await file.write(new Uint8Array(bytes));
    return file.uri;
  },
  /** Gives the document as a "data:" address, which even a page without access to the device can read. */
  async read(path: string): Promise<string> {
    failIfAsked(SDK, 'read');
    return `data:;base64,${await new File(path).base64()}`;
  },
  async remove(fileName: string): Promise<void> {
    failIfAsked(SDK, 'remove');
    const file = fileOf(fileName);
    if (file.exists) file.delete();
  },
  async removeAll(): Promise<void> {
    failIfAsked(SDK, 'removeAll');
    if (folder().exists) folder().delete();
  },
};
