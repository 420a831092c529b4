import { useMemo, useState, type ReactNode } from 'react';
import { RawIntlProvider, createIntlCache } from 'react-intl';
import { createAppIntl } from './createAppIntl';
import { useLocale } from './useLocale';
import { useMessages } from './useMessages';

/** Gives every screen its texts and formats in the user's language. */
export function IntlProvider({ children }: { children: ReactNode }) {
  const locale = useLocale();
  return locale ? <Provider locale={locale}>{children}</Provider> : null;
}

function Provider({ locale, children }: { locale: string; children: ReactNode }) {
  const messages = useMessages(locale);
  const [cache] = useState(createIntlCache);
  const intl = useMemo(() => createAppIntl(locale, messages, cache), [locale, messages, cache]);
  return <RawIntlProvider value={intl}>{children}</RawIntlProvider>;
}
