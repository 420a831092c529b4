import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** What a control needs around it: texts, and a screen with a status bar. */
export const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 24, bottom: 20, left: 0, right: 0 }}>
    <IntlProvider defaultLocale="en" locale="en">
      {children}
    </IntlProvider>
  </SafeAreaInsetsContext>
);
