/*
 * Renders a message through the real provider and checks the accessible name of the button around
 * it, so both signs must bring their labels along.
 */
import { render, screen } from '@testing-library/react';
import { FormattedMessage, IntlProvider } from 'react-intl';
import { Text, TouchableOpacity } from 'react-native';
import { richTextElements } from './richTextElements';

it('the signs before amounts, which are letters of no other font, are spoken by name', () => {
  render(
    <IntlProvider
      locale="de"
      onWarn={() => undefined}
      defaultRichTextElements={richTextElements as never}
      messages={{ claim: '{steps} {count} für {roziv} 5', 'localisation.richTextElements.steps': 'Schritte' }}
    >
      <TouchableOpacity role="button">
        <Text>
          <FormattedMessage id="claim" values={{ count: 100 }} />
        </Text>
      </TouchableOpacity>
    </IntlProvider>,
  );
  // The caller passes only count. "Schritte" comes from the message table by way of the sign's
  // label, "ROZIV" from a fixed one.
  screen.getByRole('button', { name: 'Schritte 100 für ROZIV 5' });
});
