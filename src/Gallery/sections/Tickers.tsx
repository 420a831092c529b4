/*
 * Shows amount labels that count to a new value when a button raises the shared amount. The amount
 * goes to each label first and the row's own props after it, so a row may replace it. Everything
 * sits in an English intl provider with the app's rich text elements, independent of the user's
 * language.
 */
import { useState, type ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { richTextElements } from 'src/localisation/richTextElements';
import { rem, TextStyles } from 'src/shared/design';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { TickerLabel } from 'src/shared/ui/TickerLabel';
import { Page, Shelf } from '../Shelf';

type Props = ComponentProps<typeof TickerLabel>;

/**
 * Rows without a value of their own follow the button. The last two bring one and stay put: 0.004
 * lies below its least displayed amount of 0.01, and the long amount is squeezed into a narrow
 * width. Titles double as React keys and must differ.
 */
const tickers: [title: string, props: Props][] = [
  ['Roziv, grows while it counts', { shouldScale: true }],
  ['The same, staying where it is', { shouldScale: true, applyStartOffset: true }],
  ['Dollars', { currency: 'usd', LabelComponent: TextStyles.TitleM }],
  ['Steps, whole numbers', { currency: 'steps', maxPrecision: 0, LabelComponent: TextStyles.BodyM }],
  ['Without animation', { skipAnimation: true }],
  ['Below the least amount shown', { value: 0.004, minDisplayedAmount: 0.01 }],
  ['Too long for its place', { value: '123456789.123456', maxPrecision: 6, style: { width: rem(150) } }],
];

/** Amounts that count when they change. */
export default function Tickers() {
  // The first press takes it from 1234.5 to about 1246.84. The updater adds to the latest amount,
  // so quick presses add up.
  const [value, setValue] = useState(1234.5);
  return (
    <IntlProvider locale="en" defaultRichTextElements={richTextElements as never}>
      <Page>
        <TastyButton onPress={() => setValue((before) => before + 12.34)} testID="add">
          Add 12.34
        </TastyButton>
        <Shelf title="Not whole yet">
          <AmountPlaceholder />
        </Shelf>
        {tickers.map(([title, props]) => (
          <Shelf key={title} title={title}>
            <TickerLabel value={value} {...props} />
          </Shelf>
        ))}
      </Page>
    </IntlProvider>
  );
}
