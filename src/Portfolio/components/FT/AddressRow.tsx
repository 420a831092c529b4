/*
 * Shows whom a transfer goes to, with the icon of the token beside the address. An address that
 * ends in the app's own suffix is split, so that the suffix can have a fainter colour.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendSummary } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { SelectedToken } from './SelectedToken';

const messages = {
  to: { id: 'Portfolio.components.FT.AddressRow.to', defaultMessage: 'To' },
  rozivAddress: {
    id: 'Portfolio.components.FT.AddressRow.rozivAddress',
    defaultMessage: '{address}<AddressSuffix>roziv</AddressSuffix>',
  },
};

/**
 * Has to equal the word inside the `rozivAddress` message: this many letters are cut from the
 * address, and the message writes them again.
 */
const SUFFIX = 'roziv';
const AddressSuffix = chunk(TextStyles.TitleS, { color: Colors.white80 });

/**
 * For "alice.roziv" the last 5 of 11 letters go, which leaves "alice." before the tinted "roziv".
 * The match is case-sensitive, and an address without the suffix is shown whole.
 */
export const AddressRow = ({ address, iconUrl }: { address: string; iconUrl?: string }) => (
  <View style={styles.box}>
    <View style={styles.line}>
      <TextStyles.BodyL style={styles.to}>
        <FormattedMessage {...messages.to} />
      </TextStyles.BodyL>
      <TextStyles.TitleS style={styles.address} testID={sendSummary.address}>
        {address.endsWith(SUFFIX) ? (
          <FormattedMessage
            {...messages.rozivAddress}
            values={{ address: address.slice(0, -SUFFIX.length), AddressSuffix }}
          />
        ) : (
          address
        )}
      </TextStyles.TitleS>
    </View>
    <SelectedToken iconUrl={iconUrl} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    paddingHorizontal: rem(12),
    paddingVertical: rem(22),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
  },
  line: { flex: 1, flexDirection: 'row', gap: rem(4) },
  to: { flexShrink: 0, color: Colors.white80 },
  address: { flexShrink: 1, minWidth: 0 },
});
