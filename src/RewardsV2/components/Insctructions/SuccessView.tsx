/*
 * Shows that a purchase went through and hands over what was bought: a code, a link, or both. The
 * code goes to CodeView, which copies it, while the link becomes a button. Pressing that button
 * opens the website and reports the purchase to the server as redeemed.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import coin from 'assets/images/rewards/coin.webp';
import fog from 'assets/images/rewards/fog.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import type { OfferId } from 'src/Rewards/store/types';
import { redeemEvent } from '../../events';
import { redeemableRewardsApi } from '../../store/redeemableRewardsApi';
import { analytics } from 'src/shared/analytics/analytics';
import {
  Button,
  ButtonColor,
  Colors,
  Icon,
  IconPosition,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { openUrlInApp } from 'src/shared/links/inAppBrowser';
import { useAppDispatch } from 'src/shared/store/hooks';
import { rewardsScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { CodeView } from './CodeView';

const messages = {
  title: {
    id: 'RewardsV2.components.Insctructions.SuccessView.title',
    defaultMessage: 'Purchase successful',
  },
  subtitleCode: {
    id: 'RewardsV2.components.Insctructions.SuccessView.subtitleCode',
    defaultMessage: 'Copy the unique code below to checkout',
  },
  subtitleLink: {
    id: 'RewardsV2.components.Insctructions.SuccessView.subtitleLink',
    defaultMessage: 'Click the unique link below to checkout',
  },
  goToWebsite: {
    id: 'RewardsV2.components.Insctructions.SuccessView.goToWebsite',
    defaultMessage: 'Go to website',
  },
};

/**
 * Either value may be null or left out, and an empty string counts as missing too. With both a
 * code and a link, the subtitle speaks of the code, and the button still appears below it.
 */
interface Props {
  url?: string | null;
  code?: string | null;
  purchaseId: OfferId;
}

export function SuccessView({ url, code, purchaseId }: Props) {
  const dispatch = useAppDispatch();

  // Neither the browser nor the request is awaited, so a slow or failed request doesn't hold up
  // the website. Copying the code doesn't come through here: only the button marks the purchase as
  // redeemed.
  const redeem = (link: string) => {
    analytics.trackEvent(redeemEvent.WEBSITE_CLICKED);
    void openUrlInApp(link);
    void dispatch(redeemableRewardsApi.endpoints.redeemPurchase.initiate({ purchaseId }));
  };

  // The double negation turns an empty string into false. React Native can't render a bare string
  // outside a text component. The arrow is wrapped in the mirrored style apart from the button's
  // text.
  return (
    <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple60]} style={styles.block}>
      <FastImage source={fog} style={styles.fog} />
      <FastImage source={coin} style={styles.coin} />
      <TextStyles.TitleL role="heading" style={styles.title} testID={rewardsScreen.successViewTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyM style={styles.subtitle}>
        <FormattedMessage {...(code ? messages.subtitleCode : messages.subtitleLink)} />
      </TextStyles.BodyM>
      {!!code && <CodeView code={code} />}
      {!!url && (
        <Button
          color={ButtonColor.WHITE}
          icon={
            <View style={mirrored}>
              <Icon type={IconType.ARROW_RIGHT} color={Colors.darkPurple} />
            </View>
          }
          iconPosition={IconPosition.RIGHT}
          onPress={() => redeem(url)}
          style={styles.button}
          testID={rewardsScreen.openWebsiteCTAButton}
        >
          <FormattedMessage {...messages.goToWebsite} />
        </Button>
      )}
    </LinearGradient>
  );
}

/**
 * The fog and the coin are placed absolutely and take no room in the layout, so the top padding
 * makes it for them: the coin ends at 8 + 130 = 138, just above the 140 where the title starts.
 * The hidden overflow cuts the fog at the rounded corners.
 */
const styles = StyleSheet.create({
  block: {
    gap: rem(4),
    padding: rem(16),
    paddingTop: rem(140),
    paddingBottom: rem(24),
    borderBottomLeftRadius: rem(24),
    borderBottomRightRadius: rem(24),
    overflow: 'hidden',
  },
  fog: { position: 'absolute', top: 0, alignSelf: 'center', width: rem(375), height: rem(300) },
  coin: { position: 'absolute', top: rem(8), alignSelf: 'center', width: rem(200), height: rem(130) },
  title: { textAlign: 'center' },
  subtitle: { marginBottom: rem(12), textAlign: 'center', color: Colors.white80 },
  button: { marginTop: rem(12) },
});
