import { failIfAsked } from './journal';

const SDK = 'documents';
const addresses = new Map<string, string>();

function forget(fileName: string) {
  const address = addresses.get(fileName);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(fileName);
}

/** The browser keeps a document until the page is left. Its path is a blob address. */
export const documents = {
  async save(bytes: ArrayBuffer, fileName: string): Promise<string> {
    failIfAsked(SDK, 'save');
    forget(fileName);
    // Without its type the browser would offer a PDF for download in place of showing it.
    const type = fileName.endsWith('.pdf') ? 'application/pdf' : undefined;
    const address = URL.createObjectURL(new Blob([bytes], { type }));
    addresses.set(fileName, address);
    return address;
  },
  async remove(fileName: string): Promise<void> {
    failIfAsked(SDK, 'remove');
    forget(fileName);
  },
};
