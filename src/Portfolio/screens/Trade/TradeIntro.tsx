/*
 * Presents the introduction to trading in one of two versions and records that it was seen. The
 * first version has two slides and a switch for the terms, which unlocks the button; the second
 * has a single slide with a link to them. Finishing marks the intro as viewed and returns to the
 * screen beneath, whereas the close button leaves the whole flow and marks nothing. Opening,
 * changing slides and finishing are reported to analytics.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { Button, ButtonColor, CloseButton, rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useExternalLinks } from 'src/shared/links/linkTables';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general } from 'src/shared/testIds';
import { Intro as Slides } from '../../components/Trade/Intro/Intro';
import { Slide1 } from '../../components/Trade/Intro/Slide1';
import { Slide1V2 } from '../../components/Trade/Intro/Slide1V2';
import { Slide2 } from '../../components/Trade/Intro/Slide2';
import { TradeIntroVersion, useTradeIntro } from '../../hooks/Trade/useTradeIntro';

const messages = {
  cta: { id: 'Portfolio.screens.Trade.TradeIntro.cta', defaultMessage: 'Continue' },
};

/** Introduces trading, until the user has agreed to its terms. */
export function Intro() {
  const { goBack, closeFlow } = useAppNavigation();
  const { introVersion, setViewed } = useTradeIntro();
  const { orderlyTermsConditions } = useExternalLinks();
  const { top } = useSafeAreaInsets();
  // Lives here rather than in the second slide because the button outside the slides depends on it
  // too. It also starts as false on every mount, so an earlier consent that wasn't finished with
  // the button is forgotten.
  const [isAccepted, setAccepted] = useState(false);
  useDisableBackNavigation();
  const isV1 = introVersion === TradeIntroVersion.V1;

  // The version is checked before the index, as the second version has one slide whatever the
  // index. For the first version, index 0 is the opening slide and any other shows the terms. A
  // version that is neither yields an empty slide.
  const renderSlide = (index: number) => {
    if (introVersion === TradeIntroVersion.V2) {
      const openTerms = () => {
        // Without a configured link the press does nothing.
        if (orderlyTermsConditions) void openUrl(orderlyTermsConditions);
      };
      return <Slide1V2 onOpenTerms={openTerms} />;
    }
    if (!isV1) return null;
    return index === 0 ? <Slide1 /> : <Slide2 switchValue={isAccepted} onSwitchChange={setAccepted} />;
  };
  // The viewed mark is set before going back, so the screen beneath doesn't return to focus with
  // the intro still unseen.
  const finish = () => {
    analytics.trackEvent(tradeEvent.INTRO_FINISHED);
    setViewed();
    goBack();
  };

  return (
    <>
      <Slides
        slidesNumber={isV1 ? 2 : 1}
        renderSlide={renderSlide}
        renderCtaContent={() => (
          <Button
            disabled={isV1 && !isAccepted}
            color={isV1 && !isAccepted ? ButtonColor.WHITE : ButtonColor.COLOURED}
            onPress={finish}
          >
            <FormattedMessage {...messages.cta} />
          </Button>
        )}
        onStart={() => analytics.trackEvent(tradeEvent.INTRO_OPEN)}
        onChangeSlide={(change) => analytics.trackEvent(tradeEvent.INTRO_SLIDE_CHANGED, { ...change })}
      />
      {/* Whoever doesn't agree leaves trading, and is asked again next time. */}
      <View style={[styles.corner, { top: top + rem(8) }]}>
        <CloseButton onPress={closeFlow} testID={general.closeButton} />
      </View>
    </>
  );
}

/**
 * `end` follows the reading direction, so the button sits at the left in right-to-left layouts.
 * The top offset is added inline since it depends on the safe area.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', end: rem(8) } });
