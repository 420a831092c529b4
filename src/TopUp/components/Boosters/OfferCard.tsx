import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import picture from 'assets/images/topUp/bg_balance_boosters_offer.webp';
import pictureRtl from 'assets/images/topUp/bg_balance_boosters_offer_rtl.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { byDirection } from 'libs/design-kit/mirrored';
import { getTextGrowth } from 'platform/textGrowth';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { BoostersCard } from '../../store/boostersApi';
import { BoostersCTA } from './BoostersCTA';
import { fadeIn } from './fadeIn';
import { OfferCardBackground } from './OfferCardBackground';

const messages = {
  subheading: {
    id: 'TopUp.components.Boosters.OfferCard.subheading',
    defaultMessage: 'BUY {value, number, ::compact-short} USD',
  },
  heading: {
    id: 'TopUp.components.Boosters.OfferCard.heading',
    defaultMessage: 'Get {value, number, ::compact-short} USD',
  },
  description: {
    id: 'TopUp.components.Boosters.OfferCard.description',
    defaultMessage: 'Receive 20% more $ROZIV{br}with this one-time offer',
  },
};

const RADIUS = rem(20);
/** Ends before the picture. */
const TEXT_WIDTH = rem(184);
const appearing = fadeIn();

interface Props {
  item: BoostersCard | undefined;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function OfferCard({ item, onPress, style }: Props) {
  if (!item) return null;
  // It grows with the card, and the button with its text.
  const aside = { marginEnd: -rem(75) * Math.max(0, getTextGrowth() - 1) };
  return (
    // An animation within a view that leaves would end the leaving twice, which fails in a browser.
    <Animated.View exiting={FadeOut} style={[appearing, style]}>
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.card}>
        <OfferCardBackground borderRadius={RADIUS} />
        <View style={styles.stage}>
          <FastImage source={byDirection(picture, pictureRtl)} style={[styles.picture, aside]} />
        </View>
        <View style={styles.texts}>
          <TextStyles.CalloutS style={styles.subheading}>
            <FormattedMessage {...messages.subheading} values={{ value: 10 }} />
          </TextStyles.CalloutS>
          <FittedLine as={TextStyles.TitleL} style={styles.heading}>
            <FormattedMessage {...messages.heading} values={{ value: 12 }} />
          </FittedLine>
          <TextStyles.Footnote style={styles.description}>
            <FlowingMessage {...messages.description} />
          </TextStyles.Footnote>
          <BoostersCTA state={item.state} style={styles.action} />
        </View>
        <View style={styles.border} />
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: 'hidden' },
  // On a narrow phone, or in large letters, the picture moves over the edge, not under the texts.
  stage: {
    position: 'absolute',
    start: 0,
    width: '100%',
    minWidth: rem(330),
    height: '100%',
    alignItems: 'flex-end',
  },
  picture: { height: '100%', aspectRatio: 65 / 48 },
  texts: { padding: rem(20), paddingTop: rem(16) },
  subheading: { color: '#FCC9FA' },
  heading: { maxWidth: TEXT_WIDTH },
  description: { maxWidth: TEXT_WIDTH, marginTop: rem(4), color: Colors.white80 },
  action: { marginTop: rem(20) },
  border: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    borderWidth: rem(2),
    borderColor: Colors.white10,
    pointerEvents: 'none',
  },
});
