import { createIntl, type IntlCache, type IntlConfig, type IntlShape } from 'react-intl';
import { ErrorReporter } from 'src/shared/errorReporter';
import { log } from 'src/utils/log';
import { patchIntl } from './patchIntl';
import { patchMessageFormat } from './patchMessageFormat';
import { richTextElements } from './richTextElements';
import { SupportedLocale } from './SupportedLocale';

// The formatter takes any value as a default, not only what draws a tag.
const defaultRichTextElements = richTextElements as unknown as IntlConfig['defaultRichTextElements'];

const onError: IntlConfig['onError'] = (error) => {
  if (error.code === 'MISSING_TRANSLATION') return;
  log.debug(`${error.name}:${error.message}`);
  ErrorReporter.reportException(error);
};

/** The formatter of every text, number, date and time. A message that the table lacks shows its English text. */
export function createAppIntl(
  locale: string,
  messages: Record<string, string> = {},
  cache?: IntlCache,
): IntlShape {
  const intl = createIntl(
    {
      locale,
      defaultLocale: SupportedLocale.default,
      messages,
      defaultRichTextElements,
      onWarn: () => undefined,
      onError,
    },
    cache,
  );
  patchIntl(intl);
  patchMessageFormat(intl);
  return intl;
}
