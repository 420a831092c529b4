import { memo } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/claim/bg_zero.webp';
import coin from 'assets/images/claim/single_coin.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, Icon, IconFilling, IconSize, IconType, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ButtonType, ButtonVPaddingSize, TastyButton } from 'src/shared/ui/TastyButton';
import { claimAllEvent } from '../../../events';
import { useShowClaimAll } from '../../../hooks/useShowClaimAll';
import { useClaimAllImprovements } from '../../../flags';
import { Action } from '../Action';
import { Body, Column, Face, Row, Title } from './Face';

const messages = {
  title: {
    id: 'ClaimAll.components.Widget.States.ZeroWithGetMore.title',
    defaultMessage: 'Nothing to claim',
  },
  body: {
    id: 'ClaimAll.components.Widget.States.ZeroWithGetMore.body',
    defaultMessage: 'Find out how to earn $ROZIV',
  },
  title2: {
    id: 'ClaimAll.components.Widget.States.ZeroWithGetMore.title2',
    defaultMessage: 'Unlock more features and',
  },
  body2: {
    id: 'ClaimAll.components.Widget.States.ZeroWithGetMore.body2',
    defaultMessage: 'start earning $ROZIV',
  },
  cta: { id: 'ClaimAll.components.Widget.States.ZeroWithGetMore.cta', defaultMessage: 'Get more' },
};

export const ZeroWithGetMore = memo(function ZeroWithGetMore({ isCtaDisabled }: { isCtaDisabled: boolean }) {
  const { formatMessage } = useIntl();
  const { showClaimAll } = useShowClaimAll();
  const isImproved = useClaimAllImprovements();

  const getMore = () => {
    analytics.trackEvent(claimAllEvent.WIDGET_CTA_GET_MOTE_CLICKED);
    showClaimAll();
  };

  return (
    <Face source={background}>
      <Row>
        {isImproved ? (
          <View style={[styles.square, styles.lock]}>
            <Icon type={IconType.UNLOCK} size={IconSize.BIG} filling={IconFilling.FILLED} />
          </View>
        ) : (
          <FastImage source={coin} style={styles.square} />
        )}
        <Column>
          <Title message={isImproved ? messages.title2 : messages.title} />
          <Body message={isImproved ? messages.body2 : messages.body} />
        </Column>
        {isImproved ? (
          <TastyButton
            type={ButtonType.SECONDARY}
            vPaddingSize={ButtonVPaddingSize.SMALL}
            icon={
              <View style={mirrored}>
                <Icon type={IconType.ARROW_RIGHT} size={IconSize.BIG} color={Colors.darkPurple} />
              </View>
            }
            label={formatMessage(messages.cta)}
            disabled={isCtaDisabled}
            onPress={getMore}
            style={styles.arrow}
          />
        ) : (
          <Action title={messages.cta} disabled={isCtaDisabled} onPress={getMore} />
        )}
      </Row>
    </Face>
  );
});

const styles = StyleSheet.create({
  // A part of it lies beyond the card's edge.
  square: { width: rem(80), height: rem(80), marginStart: -rem(48) },
  lock: { alignItems: 'center', justifyContent: 'center', paddingStart: rem(32) },
  arrow: { width: rem(56) },
});
