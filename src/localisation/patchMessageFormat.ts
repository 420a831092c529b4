import type { IntlShape, MessageFormatElement } from 'react-intl';

const completed = new WeakSet<object>();

/**
 * Mends two things in how messages are formatted. An English text that stands in for a translation keeps its
 * English plurals but gets the user's figures and dates: "1,500" must not mean two amounts on one screen.
 * And the library skips the number style "::group-min2".
 */
export function patchMessageFormat({ formatters, locale }: IntlShape): void {
  const { getMessageFormat, getNumberFormat, getDateTimeFormat, getPluralRules } = formatters;

  formatters.getMessageFormat = (text, textLocale, formats, options) => {
    const format = getMessageFormat(text, locale, formats, {
      ...options,
      formatters: {
        getNumberFormat,
        getDateTimeFormat,
        getPluralRules: (_, pluralOptions) => getPluralRules(textLocale, pluralOptions),
      },
    });
    if (!completed.has(format)) {
      completeStyles(format.getAst());
      completed.add(format);
    }
    return format;
  };
}

function completeStyles(elements: MessageFormatElement[]): void {
  for (const element of elements) {
    if ('children' in element) completeStyles(element.children);
    if ('options' in element) Object.values(element.options).forEach(({ value }) => completeStyles(value));
    const style = 'style' in element && typeof element.style === 'object' ? element.style : undefined;
    if (style && 'tokens' in style && style.tokens.some(({ stem }) => stem === 'group-min2')) {
      style.parsedOptions.useGrouping = 'min2';
    }
  }
}
