import { useMemo, type ComponentProps, type ReactNode } from 'react';
import { IntlProvider as Provider } from 'react-intl';
import { ErrorReporter } from 'src/shared/errorReporter';
import { getStrings } from 'src/shared/store/config/configSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getStringsState, type StringsState } from 'src/shared/store/settings';
import { log } from 'src/utils/log';
import { richTextElements } from './richTextElements';

type ProviderProps = ComponentProps<typeof Provider>;

const LOCALE = 'en';

// The formatter takes any value as a default, not only what draws a tag.
const defaultElements = richTextElements as unknown as ProviderProps['defaultRichTextElements'];

/** Gives every screen its texts: the English ones of the code, with those of the server laid over them. */
export function IntlProvider({ children }: { children: ReactNode }) {
  const strings = useAppSelector(getStrings);
  const mode = useAppSelector(getStringsState);
  const messages = useMemo(() => showAs(mode, strings), [mode, strings]);
  return (
    <Provider
      locale={LOCALE}
      defaultLocale={LOCALE}
      messages={messages}
      defaultRichTextElements={defaultElements}
      onError={reportError}
    >
      {children}
    </Provider>
  );
}

const reportError: NonNullable<ProviderProps['onError']> = (error) => {
  if (error.code === 'MISSING_TRANSLATION') return;
  log.debug(error.message);
  ErrorReporter.reportException(error);
};

/** For those who check the texts: their ids, or twice the length. */
function showAs(mode: StringsState, messages: Record<string, string>): Record<string, string> {
  if (!mode) return messages;
  return Object.fromEntries(
    Object.entries(messages).map(([id, text]) => [id, mode === 'showKeys' ? id : `${text} ${text}`]),
  );
}
