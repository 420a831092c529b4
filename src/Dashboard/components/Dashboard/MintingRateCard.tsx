/*
 * Draws the large home card that tells how many steps one token takes, over a painted ground with
 * two pictures. The rate comes from a hook, and the card stays away until there is one. Steps then
 * keeps its own copy of the rate, which lets it hold the figure still while the screen is out of
 * focus and decide whether a change is animated. The card and its button share one press handler,
 * which records the click and then navigates.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import overlay from 'assets/images/home/bg_minting_card.webp';
import walker from 'assets/images/home/walker.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { homeScreen, stepsExchange } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { Painted } from 'src/shared/ui/Painted';
import { StepsIcon } from 'src/shared/ui/StepsIcon';
import { StepsTicker, StepsTickerStyle } from 'src/shared/ui/StepsTicker/StepsTicker';
import { getIntegerAndFractionParts } from 'src/utils/amounts';
import { useStepsPerRozivLocal } from '../../hooks/useMintingRate';
import { CardButton, CardMotif, CardPicture, HomeCard, cardSpacing } from './HomeCard';

const messages = {
  heading: {
    id: 'Dashboard.components.Dashboard.MintingRateCard.heading',
    defaultMessage: 'Steps needed to mint <Roziv>{roziv}1</Roziv>',
  },
  action: { id: 'Dashboard.components.Dashboard.MintingRateCard.action', defaultMessage: 'Learn more' },
};

const GROUND = ['#1A0838', '#3F0B4E', '#6B0D55'] as const;

/**
 * Renders what stands between the `<Roziv>` tags of the heading. The constant's name doubles as
 * the key in `values`, so it must match the tag in the message and in its translations.
 */
const Roziv = chunk(TextStyles.CalloutL);

export function MintingRateCard() {
  const { navigate } = useAppNavigation();
  const isNarrow = useIsNarrow();
  const rate = useStepsPerRozivLocal();
  // Steps mounts only once a usable rate exists, so its state starts from a real figure and not
  // from a placeholder that would then roll up. This also keeps NaN out, which never equals itself
  // and would make the comparison in Steps set state without end.
  if (!rate) return null;

  const open = () => {
    analytics.trackEvent(dashboardEvent.SECONDARY_CTA_CLICKED, { card: 'minting_big' });
    navigate('MintingCurve');
  };

  return (
    <HomeCard onPress={open} style={cardSpacing} testID={homeScreen.mintingRateCard}>
      <View style={StyleSheet.absoluteFill} testID={stepsExchange.backgroundContainer}>
        <Painted paint={GROUND} style={[StyleSheet.absoluteFill, mirrored]} />
        <CardPicture source={overlay} resizeMode="stretch" />
        <CardMotif
          source={walker}
          ratio={1.12}
          style={[mirrored, isNarrow && styles.smallWalker]}
          testID={stepsExchange.walkerImage}
        />
      </View>
      <View style={styles.content}>
        <TextStyles.BodyM style={styles.heading} testID={homeScreen.mintingRateHeading}>
          <FormattedMessage {...messages.heading} values={{ Roziv }} />
        </TextStyles.BodyM>
        <Steps rate={rate} />
        <CardButton
          color={ButtonColor.SEMIWHITE}
          size={ButtonSize.SMALL}
          onPress={open}
          style={styles.button}
          testID={homeScreen.mintingRateButton}
        >
          <FormattedMessage {...messages.action} />
        </CardButton>
      </View>
    </HomeCard>
  );
}

/** The figure stands there as soon as it is known. It follows the rate while the screen is in front: a rise rolls, a drop jumps. */
function Steps({ rate }: { rate: number }) {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState({ rate, animating: false });
  // Setting state during render makes React render again at once, before the old figure is drawn.
  // The inequality ends this after one extra pass. If 3500 is shown and 3512.4 arrives while
  // another screen is in front, 3500 stays until focus returns and then rolls up; 3490 would
  // replace it without rolling.
  if (isFocused && rate !== shown.rate) setShown({ rate, animating: rate > shown.rate });

  // Splits the copy held in state, not the `rate` prop, which may already be ahead of it while the
  // screen is unfocused.
  const { integerPart, fractionPart } = getIntegerAndFractionParts(shown.rate);
  return (
    <View testID={homeScreen.mintingRateSteps}>
      <StepsTicker
        icon={<StepsIcon />}
        integer={integerPart}
        fraction={fractionPart}
        animating={shown.animating}
        tickerStyle={StepsTickerStyle.MINTING}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  smallWalker: { maxHeight: rem(124), marginEnd: 0 },
  content: { alignItems: 'flex-start', padding: rem(16) },
  heading: { color: Colors.white80 },
  button: { marginTop: rem(20) },
});
