import { createIntl } from 'react-intl';
import { providePluralRules } from './pluralRules';

test.each([
  [0, '0 brands'],
  [1, '1 brand'],
  [2, '2 brands'],
])('without plural rules in the script engine, %d still reads "%s"', async (count, text) => {
  const native = Object.getOwnPropertyDescriptor(Intl, 'PluralRules') as PropertyDescriptor;
  Reflect.deleteProperty(Intl, 'PluralRules');
  providePluralRules();
  const defaultMessage = '{count, plural, one {# brand} other {# brands}}';
  expect(createIntl({ locale: 'en' }).formatMessage({ id: 'brands', defaultMessage }, { count })).toBe(text);
  Object.defineProperty(Intl, 'PluralRules', native);
});
