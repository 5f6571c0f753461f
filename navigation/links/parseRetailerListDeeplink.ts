import { getRetailerListTitle } from '@/domains/storefront/filters/getRetailerListTitle';
import { isTrue, readNumber } from '@/shared/domain/text';
import { RetailerFiltersEnum } from '@/state/customer/types';
import type { RetailersQuery } from '@/state/retailer/types';

/** These stay texts, also where they look like a number: they are shown or compared as they are written. */
const TEXTS = ['title', 'categoryName', 'sort'];
const FILTERS: readonly string[] = Object.values(RetailerFiltersEnum);

/** Reads filters and title from a link to a retailer list. Gives nothing without filters, or if one lacks its "=". */
export function parseRetailerListDeeplink(link: string): (RetailersQuery & { title: string }) | undefined {
  const [, query = ''] = link.split(/[?#]/);
  const pairs = query.split('&').filter(Boolean);
  if (!pairs.length || pairs.some((pair) => !pair.includes('='))) return undefined;
  const given = new URLSearchParams(query);
  const filters: RetailersQuery = Object.fromEntries(
    [...new Set(given.keys())].map((key) => [key, read(key, given.getAll(key))]),
  );
  return { ...filters, title: String(filters.title || getRetailerListTitle(filters)) };
}

function read(key: string, texts: string[]) {
  const [first = '', ...more] = texts;
  if (TEXTS.includes(key)) return first;
  if (FILTERS.includes(key)) return isTrue(first);
  return more.length ? texts.map(toValue) : toValue(first);
}

function toValue(text: string): string | number | boolean {
  if (text === 'true' || text === 'false') return text === 'true';
  return readNumber(text) ?? text;
}
