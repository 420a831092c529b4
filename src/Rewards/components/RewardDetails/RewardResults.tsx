/*
 * Draws a row that opens the page with published results. The address comes from the app's table
 * of external links, not from the offer, so it is the same for any draw. The offer and status
 * serve the analytics event alone.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { detailedViewEvent, getOfferParams } from '../../events';
import type { RewardOfferStatus } from '../../store/offerStatus';
import type { RewardOffer } from '../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, Icon, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { useExternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { rewardsScreen } from 'src/shared/testIds';
import { RewardsIcon } from '../shared/RewardsIcon';

const messages = {
  title: { id: 'Rewards.components.RewardDetails.RewardResults.title', defaultMessage: 'Check the results' },
  heading: {
    id: 'Rewards.components.RewardDetails.RewardResults.heading',
    defaultMessage: 'All results are published.',
  },
};

/** Leads to the published results of all draws. */
export function RewardResults({ offer, status }: { offer: RewardOffer; status: RewardOfferStatus }) {
  // The table's entry is named rewards; without one the row isn't drawn, so the user never sees a
  // link that leads nowhere.
  const { rewards: link } = useExternalLinks();
  if (!link) return null;

  // The click is reported before the link is opened, so it counts attempts, whether or not the
  // page then opens. Terms differs here: it hands its report to openUrl.
  const open = () => {
    analytics.trackEvent(detailedViewEvent.RESULTS_CHECK_CLICKED, getOfferParams(offer, status));
    void openUrl(link);
  };

  // The whole row is one touch target with the role of a link, so the icons need no handlers of
  // their own.
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={0.7}
      onPress={open}
      style={styles.row}
      testID={rewardsScreen.rewardResultButton}
    >
      <RewardsIcon testID={rewardsScreen.finishedRewardIcon} />
      <View style={styles.texts}>
        <TextStyles.CalloutL testID={rewardsScreen.rewardResultButtonTitle}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <TextStyles.BodyS style={styles.heading} testID={rewardsScreen.rewardResultButtonHeading}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.BodyS>
      </View>
      <View style={mirrored}>
        <Icon type={IconType.ARROW_RIGHT_UP} size={IconSize.BIG} testID={rewardsScreen.finishedRewardArrow} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The texts take the width left between the two icons, which keeps the arrow at the far end and
 * makes long translations wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  texts: { flex: 1 },
  heading: { color: Colors.white60 },
});
