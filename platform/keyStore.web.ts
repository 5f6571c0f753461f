const PREFIX = 'varbo.secure.';

/*
 * The browser has no key store. So that a customer comes back to a locked app after a reload, the entries lie in
 * its local storage, open to whoever uses this browser profile. Phones have the real one.
 */

/** The entries as this tab loaded or changed them. In another tab, another customer may be signed in. */
const ofTab: Record<string, string> = { ...localStorage };

/** Entries of a single customer are the same in all tabs. Their keys begin with a country's number, such as 826. */
const sourceOf = (key: string) => (/^\d/.test(key) ? localStorage : ofTab);

export async function getItemAsync(key: string): Promise<string | null> {
  return sourceOf(key)[PREFIX + key] ?? null;
}

export async function setItemAsync(key: string, value: string): Promise<void> {
  ofTab[PREFIX + key] = value;
  localStorage.setItem(PREFIX + key, value);
}

export async function deleteItemAsync(key: string): Promise<void> {
  delete ofTab[PREFIX + key];
  localStorage.removeItem(PREFIX + key);
}
