type TemplateValues = Record<string, string | number>;

/** Replaces the first "{name}" in the template with the value of that name. */
export function formatString(template: string, values: TemplateValues): string;
export function formatString(template: string | undefined, values: TemplateValues): string | undefined;
export function formatString(template: string | undefined, values: TemplateValues) {
  return Object.entries(values).reduce(
    (text, [name, value]) => text?.replace(`{${name}}`, () => String(value)),
    template,
  );
}

/** Reads a number that was sent as a number or as text. Gives undefined if there is none. */
export function readNumber(sent: unknown): number | undefined {
  const text = String(sent ?? '').trim();
  return text && Number.isFinite(Number(text)) ? Number(text) : undefined;
}

/** Reads a yes or no that was sent as such, as a number or as text. */
export const isTrue = (sent: unknown): boolean =>
  !['', '0', 'false'].includes(String(sent ?? '').toLowerCase());

/** Makes apostrophes straight: phones turn them into curly ones as the customer types. */
export const withPlainApostrophes = (text: string) => text.replace(/[‘’]/g, "'");

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** Takes out what the pattern matches. "Dún Laoghaire" loses its accent, not the letter. */
export function limitToChars(pattern: RegExp, text: string): string {
  return withoutAccents(withPlainApostrophes(text)).replace(pattern, '');
}

/** Capitalises each word, but not the "s" after an apostrophe ("King's"), nor a single letter before a space. */
export function upperCaseEveryFirstChar(text: string): string {
  return text.replace(/(?<![\p{L}\d_])(?!(?<=['’])s(?!\p{L}))[a-z](?!\s)/gu, (letter) =>
    letter.toUpperCase(),
  );
}

/** A US number in the form 3-3-4, as far as it has been typed. */
export function phoneNumberWithDashes(text: string | null | undefined): string {
  const digits = (text ?? '').replace(/\D/g, '');
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)].filter(Boolean).join('-');
}

const LETTERS_AND_DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Random letters and digits, for references; not for secrets. */
export function stringGen(length: number): string {
  const randomIndex = () => Math.floor(Math.random() * LETTERS_AND_DIGITS.length);
  return Array.from({ length }, () => LETTERS_AND_DIGITS[randomIndex()]).join('');
}

/** 1st, 2nd, 3rd, 4th, 11th. */
export function ordinalSuffixOf(count: number): string {
  const isTeen = Math.floor(count / 10) % 10 === 1;
  const suffix = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][count % 10];
  return `${count}${suffix ?? 'th'}`;
}

/** Takes the last characters off. */
export function removeCharactersFromString(text: string, count: number): string {
  return text.substring(0, text.length - count);
}

/** Hides all but the last four digits from the live chat. */
export function transformCardNumberForIntercom(cardNumber: string | null | undefined): string | null {
  return cardNumber ? `${'x'.repeat(12)}${cardNumber.slice(-4)}` : null;
}

/** "samsung pay" becomes "Samsung Pay". */
export const capitalizeAllWords = (text: string) =>
  text.replace(/(^|\s)\w/g, (beginning) => beginning.toUpperCase());
