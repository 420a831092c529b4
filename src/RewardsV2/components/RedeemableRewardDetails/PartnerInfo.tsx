/*
 * Shows a partner's logo and name in a row that invites the user to visit its website. The row
 * knows no link: the parent's `onPress` opens it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ButtonRow } from '../shared/ButtonRow';

const messages = {
  moreAbout: {
    id: 'RewardsV2.components.RedeemableRewardDetails.PartnerInfo.moreAbout',
    defaultMessage: 'More about',
  },
  visitWebsite: {
    id: 'RewardsV2.components.RedeemableRewardDetails.PartnerInfo.visitWebsite',
    defaultMessage: 'Visit website',
  },
};

/**
 * Both strings are required, so OfferView checks them, together with the link, before it renders
 * the row.
 */
interface Props {
  partner: { title: string; image_url: string };
  onPress: () => void;
}

export const PartnerInfo = ({ partner, onPress }: Props) => (
  <ButtonRow action={messages.visitWebsite} onPress={onPress} style={styles.card}>
    <FastImage source={{ uri: partner.image_url }} style={styles.logo} />
    <View style={styles.texts}>
      <TextStyles.Footnote style={styles.caption}>
        <FormattedMessage {...messages.moreAbout} />
      </TextStyles.Footnote>
      <TextStyles.CalloutL numberOfLines={1}>{partner.title}</TextStyles.CalloutL>
    </View>
  </ButtonRow>
);

/**
 * `flex: 1` gives the texts the width left over in the row, and the name is held to one line, so a
 * long one is shortened rather than wrapped.
 */
const styles = StyleSheet.create({
  card: { marginTop: rem(24), borderRadius: rem(20) },
  logo: { width: rem(48), height: rem(48), borderRadius: rem(12) },
  texts: { flex: 1 },
  caption: { color: Colors.white60 },
});
