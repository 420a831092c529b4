/*
 * Draws the card for making a jar in one of two states. With enough balance it quotes the best
 * yearly rate and offers an active button; otherwise the caption names the minimum, a panel
 * compares the balance with it, and the button is disabled. useCanGrow supplies the balance, the
 * minimum and the verdict together, and the card hands the figures on to TermBar and
 * JarDescriptionEarnings, which just draw them.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useCanGrow } from '../../hooks/useCanGrow';
import { useMaxAnnualRatePercents } from '../../hooks/useMaxAPYProduct';
import { Button, ButtonColor, ButtonType, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { growScreen } from 'src/shared/testIds';
import { cut } from 'src/utils/decimal';
import { looks } from '../shared/looks';
import { Panel, TermBar } from './cardParts';
import { JarDescriptionEarnings } from './JarDescriptionProgress';

/**
 * Both captions take numbers that are already formatted, so they carry no number pattern of their
 * own; the percent sign is part of the text.
 */
const messages = {
  title: { id: 'Grow.components.Grow.NewJarDescription.title', defaultMessage: 'Create a Jar' },
  caption: {
    id: 'Grow.components.Grow.NewJarDescription.caption',
    defaultMessage: 'Make your $ROZIV work for you. Get up to {maxAnnualRatePercents}% per year',
  },
  disabledCaption: {
    id: 'Grow.components.Grow.NewJarDescription.disabledCaption',
    defaultMessage: 'You need {minAmount} ROZIV to stake. Keep walking!',
  },
  availableCaption: {
    id: 'Grow.components.Grow.NewJarDescription.availableCaption',
    defaultMessage: 'Available',
  },
  available: { id: 'Grow.components.Grow.NewJarDescription.available', defaultMessage: '{roziv}{value}' },
  minAmountCaption: {
    id: 'Grow.components.Grow.NewJarDescription.minAmountCaption',
    defaultMessage: 'Min to grow',
  },
  minAmount: { id: 'Grow.components.Grow.NewJarDescription.minAmount', defaultMessage: '{roziv}{value}' },
  action: { id: 'Grow.components.Grow.NewJarDescription.action', defaultMessage: 'Create a new Jar' },
};

/** The first card of the carousel: it leads to a new jar, or tells how much is missing for one. */
export function NewJarDescription() {
  const { formatNumber } = useIntl();
  const { createJar } = useDestinations();
  // One flag steers the caption, the panel and the button's type, colour and disabled state.
  // Change them together, or the card could offer a button that its caption denies.
  const { available, minimum, canGrow } = useCanGrow();
  // Read in both states, because hooks can't be called conditionally, though just the enabled
  // caption names it.
  const maxAnnualRatePercents = useMaxAnnualRatePercents();

  // Both captions get the same set of values, and the one a message doesn't mention is ignored.
  // The bar takes the balance as a share of the minimum: 250 of 1000 gives 0.25. formatNumber
  // alone would show 999.9996 as 1,000, as if that minimum had been reached; the balance goes
  // through cut before it is formatted.
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <TextStyles.TitleL role="heading" style={looks.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <TextStyles.BodyM style={looks.centredDim}>
          <FormattedMessage
            {...(canGrow ? messages.caption : messages.disabledCaption)}
            values={{
              maxAnnualRatePercents: formatNumber(maxAnnualRatePercents),
              minAmount: formatNumber(minimum),
            }}
          />
        </TextStyles.BodyM>
      </View>
      {!canGrow && (
        <Panel>
          <TermBar value={available.div(minimum).toNumber()} />
          <JarDescriptionEarnings
            isForNewJar
            startMessage={<FormattedMessage {...messages.availableCaption} />}
            startValue={
              <FormattedMessage
                {...messages.available}
                values={{ value: formatNumber(cut(available, 3).toNumber()) }}
              />
            }
            endMessage={<FormattedMessage {...messages.minAmountCaption} />}
            endValue={<FormattedMessage {...messages.minAmount} values={{ value: formatNumber(minimum) }} />}
          />
        </Panel>
      )}
      <Button
        type={canGrow ? ButtonType.PRIMARY : ButtonType.SECONDARY}
        color={canGrow ? ButtonColor.COLOURED : ButtonColor.WHITE}
        disabled={!canGrow}
        onPress={createJar}
        testID={growScreen.growButton}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: rem(20), paddingTop: rem(8) },
  texts: { gap: rem(6), paddingHorizontal: rem(16) },
});
