/*
 * Lists a token's balance on each network under a header that folds and unfolds the list. The rows
 * are built from the hook's entries on each render, whether the list is open or not, and are then
 * joined with thin lines. The only state is whether the list is open; it starts closed.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { chunk } from 'src/shared/ui/chunk';
import { getHumanAmount } from 'src/utils/amounts';
import { joinWithBuilder } from 'src/utils/lists';
import { useMultichainTokenDistributions } from '../../../hooks/useNetworksOfToken';
import { toSixPlaces } from '../../../store/multichainSelectors';
import { Row } from './Row';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.ChainDistribution.title',
    defaultMessage: 'Chain distribution',
  },
  onChain: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.ChainDistribution.onChain',
    defaultMessage: 'on <Bold>{chain}</Bold>',
  },
  value: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.ChainDistribution.value',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
};

/**
 * Renders what stands between the Bold tags of `onChain`. Made outside the component, it stays the
 * same function from one render to the next.
 */
const Bold = chunk(TextStyles.CalloutM);

/** How much lies on each network. */
export function ChainDistribution({ symbol }: { symbol: string }) {
  const [isExpanded, setExpanded] = useState(false);
  // Each balance is converted with the decimals of its own entry's token, because a token can have
  // different decimals on different networks: 1500000 means 1.5 with 6 decimals, but far less with
  // 18.
  const rows = useMultichainTokenDistributions(symbol).map(({ network, token, balance }) => (
    <Row
      key={network.id}
      title={<FormattedMessage {...messages.onChain} values={{ chain: network.name, Bold }} />}
      value={
        <FormattedMessage
          {...messages.value}
          values={{ amount: toSixPlaces(getHumanAmount(balance, token.decimals)), symbol: token.symbol }}
        />
      }
    />
  ));
  // The lines are siblings of the rows, which have network ids as keys. The prefix in the lines'
  // keys keeps a position from clashing with such an id.
  return (
    <View>
      <TouchableOpacity
        role="button"
        aria-expanded={isExpanded}
        activeOpacity={0.7}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.header}
      >
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <Icon type={isExpanded ? IconType.CHEVERON_UP : IconType.CHEVERON_DOWN} />
      </TouchableOpacity>
      <Collapsable expanded={isExpanded}>
        <View style={styles.rows}>
          {joinWithBuilder(rows, (position) => (
            <View key={`line ${position}`} style={styles.line} />
          ))}
        </View>
      </Collapsable>
    </View>
  );
}

/**
 * The gap applies on both sides of a line, so two rows lie rem(24) and the line's own height
 * apart.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: rem(44) },
  rows: { gap: rem(12), paddingTop: rem(8) },
  line: { height: 1, backgroundColor: Colors.white10 },
});
