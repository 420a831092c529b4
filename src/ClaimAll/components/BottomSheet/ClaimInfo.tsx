import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { navigate } from 'src/shared/navigation/appNavigation';
import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import type { RozivAmount } from 'src/utils/amounts';
import { claimAllEvent } from '../../events';
import { getIsClaimAllLoading } from '../../store/claimAllSelectors';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimInfo.title',
    defaultMessage: '<bold>You still have time to earn from all features</bold>',
  },
  body: { id: 'ClaimAll.components.BottomSheet.ClaimInfo.body', defaultMessage: 'What does claim mean?' },
  titleRavovozod: {
    id: 'ClaimAll.components.BottomSheet.ClaimInfo.titleRavovozod',
    defaultMessage: '<bold>Connect Ravovozod account</bold>',
  },
  bodyRavovozod: {
    id: 'ClaimAll.components.BottomSheet.ClaimInfo.bodyRavovozod',
    defaultMessage: 'And start earning $ROZIV from other features',
  },
};

const bold = chunk(TextStyles.CalloutM);

/** Leads to what claiming means or, without the companion app, to its connection. */
export function ClaimInfo({
  rozivAmount,
  style,
}: {
  rozivAmount?: RozivAmount;
  style?: StyleProp<ViewStyle>;
}) {
  const { formatMessage } = useIntl();
  const isConnected = useAppSelector(getIsRavovozodConnected);
  const isClaiming = useAppSelector(getIsClaimAllLoading);
  const body = formatMessage(isConnected ? messages.body : messages.bodyRavovozod);

  const explain = () => {
    if (isConnected) {
      const claimable_balance = rozivAmount?.human ?? '0';
      analytics.trackEvent(claimAllEvent.BOTTOM_SHEET_INFO_CLICKED, { claimable_balance });
      navigate('ClaimAllDescription');
    } else {
      analytics.trackEvent(claimAllEvent.BOTTOM_SHEET_VAZ_INFO_CLICKED);
      navigate('RavovozodConnect');
    }
  };

  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <TextStyles.CalloutS>
          <FormattedMessage {...(isConnected ? messages.title : messages.titleRavovozod)} values={{ bold }} />
        </TextStyles.CalloutS>
        <TextStyles.Footnote style={styles.body}>{body}</TextStyles.Footnote>
      </View>
      {/* The button leads out of the sheet, which nothing does while money moves. */}
      <TouchableOpacity
        role="button"
        aria-label={body}
        disabled={isClaiming}
        onPress={explain}
        style={styles.button}
      >
        <View style={styles.reach} />
        <Icon type={IconType.INFO} color={isClaiming ? Colors.white30 : Colors.white} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(8),
    paddingHorizontal: rem(14),
    backgroundColor: Colors.white5,
  },
  texts: { flex: 1 },
  body: { color: Colors.white60 },
  button: { padding: rem(6), borderRadius: rem(14), backgroundColor: Colors.white10 },
  reach: { ...innerTouchReach(rem(16)), start: -rem(16), end: -rem(16) },
});
