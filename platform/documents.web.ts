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
  async read(path: string): Promise<string> {
    failIfAsked(SDK, 'read');
    const reader = new FileReader();
    reader.readAsDataURL(await (await fetch(path)).blob());
    await new Promise((resolve) => reader.addEventListener('loadend', resolve));
    return String(reader.result);
  },
  async remove(fileName: string): Promise<void> {
    failIfAsked(SDK, 'remove');
    forget(fileName);
  },
  async removeAll(): Promise<void> {
    failIfAsked(SDK, 'removeAll');
    for (const fileName of addresses.keys()) forget(fileName);
  },
};
