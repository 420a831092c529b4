import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import jars from 'assets/images/grow/jars_growable.webp';
import jarsRtl from 'assets/images/grow/jars_growable_rtl.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { byDirection } from 'libs/design-kit/mirrored';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { Button, ButtonBorderRadius, ButtonColor, ButtonSize, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { useAppSelector } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { GlassCard } from '../shared/GlassCard';
import { looks } from '../shared/looks';

const messages = {
  title: { id: 'Grow.components.JarsRegrow.Growable.title', defaultMessage: 'Available to grow' },
  value: {
    id: 'Grow.components.JarsRegrow.Growable.value',
    defaultMessage: '{roziv} {amount, number}',
  },
  cta: { id: 'Grow.components.JarsRegrow.Growable.cta', defaultMessage: 'Start growing now' },
};

const PICTURE_WIDTH = rem(280);

export function Growable() {
  const { createJar } = useDestinations();
  const reading = useAvailableReading();
  const amount = useAppSelector(getFormattedAvailableRozivBalance);
  return (
    <GlassCard style={styles.card}>
      <FastImage source={byDirection(jars, jarsRtl)} aria-hidden style={styles.picture} />
      <TextStyles.Footnote style={looks.dim}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
      {reading.isKnown ? (
        <FittedLine as={TextStyles.TitleS}>
          <FormattedMessage {...messages.value} values={{ amount }} />
        </FittedLine>
      ) : (
        <UnreadAmount reading={reading} style={styles.unread} />
      )}
      <Button
        color={ButtonColor.WHITE}
        size={ButtonSize.SMALL}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        onPress={createJar}
        style={styles.button}
      >
        <FormattedMessage {...messages.cta} />
      </Button>
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: rem(16), paddingStart: 0.4 * PICTURE_WIDTH + rem(16) },
  picture: { position: 'absolute', start: 0, bottom: 0, width: PICTURE_WIDTH, height: rem(124) },
  unread: { width: rem(120), height: rem(24) },
  button: { alignSelf: 'flex-start', marginTop: rem(12) },
});
