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
    // All locales are English, as are the texts in the code. So a text from the code doesn't count as untranslated.
    <ReactIntlProvider locale={locale} defaultLocale={locale} messages={messages[locale]}>
      {children}
    </ReactIntlProvider>
  );
}
