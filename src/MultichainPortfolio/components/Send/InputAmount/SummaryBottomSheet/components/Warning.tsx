/*
 * Shows a yellow box with an alert icon that tells the sender which token and network the address
 * has to be valid for. A flag swaps the whole text for another one and leaves the rest alike. It
 * is words only: no address comes in, and nothing is checked or blocked here.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';

/**
 * The names in braces and the Bold tag have to match the values passed below, in translations as
 * well.
 */
const messages = {
  body: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Warning.body',
    defaultMessage:
      'Only send to a valid <Bold>{symbol}</Bold> address on the <Bold>{network}</Bold> network. Sending to any other token or coin addresses may result in permanent loss of your funds.',
  },
  metaBody: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Warning.metaBody',
    defaultMessage:
      'Only send to a valid <Bold>{symbol}</Bold> address on the <Bold>{network}</Bold> network. Some exchanges, like ByBit, may not recognize this transfer. Check the receiving wallet’s requirements before proceeding. Sending your tokens may result in a permanent loss of funds.',
  },
};

interface Props {
  symbol: string;
  /**
   * The name as it is to be read, where other parts of the summary take the network's record.
   */
  network: string;
  /** Adds that exchanges may miss a relayed transfer. */
  isMeta?: boolean;
}

/**
 * Formats what stands between the Bold tags, and is made once here rather than on each render.
 */
const Bold = chunk(TextStyles.CalloutM);

/** Heads the summary of a transfer. @shared */
export const Warning = ({ symbol, network, isMeta = false }: Props) => (
  <View style={styles.box}>
    <Icon type={IconType.ALERT} size={IconSize.BIG} color={Colors.yellow} />
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage
        {...(isMeta ? messages.metaBody : messages.body)}
        values={{ symbol, network, Bold }}
      />
    </TextStyles.Footnote>
  </View>
);

/**
 * The text takes the width beside the icon and wraps inside the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    padding: rem(12),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.yellow30,
    backgroundColor: Colors.yellow10,
  },
  text: { flex: 1 },
});
