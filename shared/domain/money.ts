import { CURRENCY_ISO_TO_DEFAULT_CURRENCY, Currency } from './country';
import { RewardsType } from './purchase';

/** Pounds, euros or dollars. The back end sends some amounts as texts. */
type Amount = number | string | null | undefined;
/** An ISO 4217 code, alphabetic or numeric. */
type CurrencyCode = string;

const LOCALE_BY_CURRENCY: Record<string, string> = {
  [Currency.GBP]: 'en-GB',
  [Currency.EUR]: 'en-IE',
  [Currency.USD]: 'en-US',
};

export function formatCurrency(currency: CurrencyCode, amount: Amount): string {
  return formatAmount(currency, amount, false);
}

/** Leaves out the decimals of a whole number: £25, but £25.50. An amount that comes as a text keeps them. */
export function formatCurrencyAsWholeNumber(currency: CurrencyCode, amount: Amount): string {
  return formatAmount(currency, amount, Number.isInteger(amount));
}

export function getCurrencySymbol(currency: CurrencyCode): string {
  return getFormatter(currency, true).format(0).replace('0', '').trim();
}

export function formatRewardsType(value: number, rewardsType: RewardsType, currency: CurrencyCode): string {
  return rewardsType === RewardsType.AMOUNT ? formatCurrencyAsWholeNumber(currency, value) : `${value}%`;
}

export function formatRewardsAmount(value?: number | null): string {
  return new Intl.NumberFormat('en-US').format(value ?? 0);
}

/** Exact to the penny, which plain addition is not, and never minus zero. Half a penny is rounded up. */
export function sumAmounts(amounts: readonly number[]): number {
  const sum = amounts.reduce((total, amount) => total + amount, 0);
  // Without `toFixed`, 8.325 would be rounded down: 100 times that is 832.4999999999999 here.
  return Math.round(Number((sum * 100).toFixed(4))) / 100 || 0;
}

function formatAmount(currency: CurrencyCode, amount: Amount, whole: boolean): string {
  if (amount === null || amount === undefined) return '';
  return getFormatter(currency, whole).format(Number(amount));
}

const formatters = new Map<string, Intl.NumberFormat>();

/** Keeps each formatter for later: creating one is slow, and a list shows many amounts. */
function getFormatter(currency: CurrencyCode, whole: boolean): Intl.NumberFormat {
  const key = `${currency} ${whole}`;
  const formatter = formatters.get(key) ?? createFormatter(currency, whole);
  formatters.set(key, formatter);
  return formatter;
}

function createFormatter(currency: CurrencyCode, whole: boolean): Intl.NumberFormat {
  const locale = LOCALE_BY_CURRENCY[currency] ?? 'en-GB';
  const options: Intl.NumberFormatOptions = {
    style: 'currency',
    currencyDisplay: 'narrowSymbol',
    ...(whole && { minimumFractionDigits: 0, maximumFractionDigits: 0 }),
  };
  try {
    return new Intl.NumberFormat(locale, { ...options, currency: toAlphabeticCode(currency) });
  } catch {
    return new Intl.NumberFormat(locale, { ...options, currency: Currency.GBP });
  }
}

function toAlphabeticCode(currency: CurrencyCode): string | undefined {
  const numeric = Number(currency);
  return Number.isNaN(numeric) ? currency : CURRENCY_ISO_TO_DEFAULT_CURRENCY[numeric];
}
