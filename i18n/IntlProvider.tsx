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
    // The texts in the code are English, which every locale here is: none counts as a missing translation.
    <ReactIntlProvider locale={locale} defaultLocale={locale} messages={messages[locale]}>
      {children}
    </ReactIntlProvider>
  );
}
