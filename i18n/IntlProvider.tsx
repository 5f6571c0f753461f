import type { ReactNode } from 'react';
import { IntlProvider as ReactIntlProvider } from 'react-intl';
import { useSelector } from 'react-redux';
import { appLocaleSelector } from '@/state/app/selectors';
import { messages } from './messages';
import { providePluralRules } from './pluralRules';

providePluralRules();

export function IntlProvider({ children }: { children: ReactNode }) {
  const locale = useSelector(appLocaleSelector);
  return (
    // Every locale is English, and so are the texts in the code. With this `defaultLocale`, a text that comes from the
    // code isn't reported as untranslated.
    <ReactIntlProvider locale={locale} defaultLocale={locale} messages={messages[locale]}>
      {children}
    </ReactIntlProvider>
  );
}
