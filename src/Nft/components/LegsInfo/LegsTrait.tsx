/*
 * Shows one trait of a pair as a card, with its type and name on one side of a divider and its
 * rarity on the other.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import type { Trait } from '../../store/records';
import { Card } from '../Card';

/**
 * The percent sign is plain text and the number is not multiplied, so the weight must already be
 * in percent: 5 reads 5%, and 0.05 reads 0.05%.
 */
const messages = {
  rarityTitle: { id: 'Nft.components.LegsInfo.LegsTrait.rarityTitle', defaultMessage: 'RARITY' },
  rarity: { id: 'Nft.components.LegsInfo.LegsTrait.rarity', defaultMessage: '{rarity, number}%' },
};

/**
 * The trait's type serves as the caption and also as the card's test ID. It is shown untranslated,
 * as is the name.
 */
export const LegsTrait = ({ trait: { type, name, weight } }: { trait: Trait }) => (
  <Card style={styles.row} testID={type}>
    <View style={styles.trait}>
      <TextStyles.Footnote style={styles.caption} testID={heroScreen.traitTitle}>
        {type}
      </TextStyles.Footnote>
      <TextStyles.CalloutL testID={heroScreen.traitValue}>{name}</TextStyles.CalloutL>
    </View>
    <View style={styles.divider} />
    <View style={styles.rarity}>
      <TextStyles.Footnote style={styles.caption} testID={heroScreen.rarityTitle}>
        <FormattedMessage {...messages.rarityTitle} />
      </TextStyles.Footnote>
      <TextStyles.CalloutL testID={heroScreen.rarityValue}>
        <FormattedMessage {...messages.rarity} values={{ rarity: weight }} />
      </TextStyles.CalloutL>
    </View>
  </Card>
);

/**
 * The divider stretches to the row's height, and the minimum width keeps the rarity column from
 * collapsing around short values.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: rem(12) },
  trait: { flex: 1 },
  caption: { color: Colors.white60 },
  divider: { alignSelf: 'stretch', width: 1, marginHorizontal: rem(12), backgroundColor: Colors.white10 },
  rarity: { minWidth: rem(70) },
});
