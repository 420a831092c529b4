import { memo, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import background from 'assets/images/claim/bg_not_connected.webp';
import { getIsKeyAddedToChain } from 'src/Authentication/store/authenticationSelectors';
import { RavovozodConnectUpsellBottomSheet } from 'src/Dashboard/components/RavovozodConnect/Upsell/RavovozodConnectUpsellBottomSheet';
import { getTotalRozivBalance } from 'src/Grow/store/balanceSelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { ravovozodConnectEvent } from 'src/shared/analytics/ravovozodConnectEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { RavovozodIcon } from 'src/shared/ravovozod/logos';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppSelector } from 'src/shared/store/hooks';
import type { Reading } from 'src/shared/store/reading';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { BN } from 'src/utils/decimal';
import { Action } from '../Action';
import { Balance } from './Balance';
import { Column, Face, Row } from './Face';

const messages = {
  action: { id: 'ClaimAll.components.Widget.States.NotConnected.action', defaultMessage: 'Connect to claim' },
  actionForEmptyBalance: {
    id: 'ClaimAll.components.Widget.States.NotConnected.actionForEmptyBalance',
    defaultMessage: 'Connect to earn',
  },
  description: {
    id: 'ClaimAll.components.Widget.States.NotConnected.description',
    defaultMessage: 'Connect Ravovozod account to claim $ROZIV',
  },
  descriptionForEmptyBalance: {
    id: 'ClaimAll.components.Widget.States.NotConnected.descriptionForEmptyBalance',
    defaultMessage: 'Connect Ravovozod account to start earning $ROZIV',
  },
  downloadDescription: {
    id: 'ClaimAll.components.Widget.States.NotConnected.downloadDescription',
    defaultMessage: 'Download Ravovozod app to claim $ROZIV',
  },
  downloadDescriptionForEmptyBalance: {
    id: 'ClaimAll.components.Widget.States.NotConnected.downloadDescriptionForEmptyBalance',
    defaultMessage: 'Download Ravovozod app to start earning $ROZIV',
  },
};

const toClaim = {
  action: messages.action,
  connect: messages.description,
  download: messages.downloadDescription,
};
const toEarn = {
  action: messages.actionForEmptyBalance,
  connect: messages.descriptionForEmptyBalance,
  download: messages.downloadDescriptionForEmptyBalance,
};

export const NotConnected = memo(function NotConnected({ total }: { total: Reading }) {
  const isInstalled = useIsRavovozodAppInstalled();
  const isKeyOnChain = useAppSelector(getIsKeyAddedToChain);
  const texts = new BN(useAppSelector(getTotalRozivBalance)).isZero() ? toEarn : toClaim;
  const upsell = useRef<SheetHandle>(null);

  const offerConnection = () => {
    analytics.trackEvent(ravovozodConnectEvent.CLICKED);
    upsell.current?.present();
  };

  return (
    <Face source={background}>
      <Row style={styles.row}>
        <Column>
          <Balance total={total} disabled />
        </Column>
        {/* The companion app looks the key up on the chain. */}
        <Action
          title={texts.action}
          icon={<RavovozodIcon />}
          disabled={isInstalled && !isKeyOnChain}
          greysOut
          onPress={offerConnection}
        />
      </Row>
      <TextStyles.Footnote style={styles.description}>
        <FormattedMessage {...(isInstalled ? texts.connect : texts.download)} />
      </TextStyles.Footnote>
      <RavovozodConnectUpsellBottomSheet ref={upsell} />
    </Face>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: rem(72) },
  description: {
    padding: rem(10),
    borderTopWidth: 1,
    borderTopColor: Colors.white10,
    color: Colors.white60,
    textAlign: 'center',
  },
});
