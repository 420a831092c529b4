/*
 * Shows the heading block of a pair of legs: title with number, collection and rarity badge in one
 * row, and its figures below. All of it is read from the legs record passed in, and the caller's
 * style is applied last, so it can override the card's own spacing.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import type { Legs } from '../../store/records';
import { NftItemCarouselListBackground } from '../Battle/RozivNftBattleList/V2/NftItemCarouselListBackground';
import { NftMetaContainer } from '../Battle/RozivNftBattleList/V2/NftMetaContainer';
import { NftRarityBadge } from '../NftRarityBadge';

/**
 * The number is inserted as text and gets no digit grouping, so 12345 reads #12345.
 */
const messages = {
  title: { id: 'Nft.components.LegsInfo.LegsInfoDetails.title', defaultMessage: '{title} #{number}' },
};

/** Name, rarity and figures of a pair. */
export const LegsInfoDetails = ({ legs, style }: { legs: Legs; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]} testID={heroScreen.detailsContainer}>
    <NftItemCarouselListBackground />
    <View style={styles.row}>
      <View style={styles.names}>
        <TextStyles.TitleS role="heading" testID={heroScreen.nftName}>
          <FormattedMessage {...messages.title} values={{ title: legs.title, number: String(legs.number) }} />
        </TextStyles.TitleS>
        <TextStyles.Footnote style={styles.collection} testID={heroScreen.nftSubtitleText}>
          {legs.collection?.name}
        </TextStyles.Footnote>
      </View>
      <NftRarityBadge rarity={legs.rarity} />
    </View>
    <NftMetaContainer nft={legs} />
  </View>
);

/**
 * The larger top padding overrides the general one for that side. The names take up the free
 * width, which pushes the rarity badge to the end of the row.
 */
const styles = StyleSheet.create({
  card: { gap: rem(16), padding: rem(16), paddingTop: rem(32) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  names: { flex: 1 },
  collection: { color: Colors.white60 },
});
