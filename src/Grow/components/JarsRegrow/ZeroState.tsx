import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import { GrowPromoView } from 'src/Dashboard/components/Dashboard/GrowPromoView';
import { useGrowPromoView } from 'src/Dashboard/hooks/useGrowPromoView';
import { hasActiveJar } from '../../store/cacheSelectors';
import { rem, TextStyles } from 'src/shared/design';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { looks } from '../shared/looks';
import { Growable } from './Growable';

const messages = {
  titleNoJars: {
    id: 'Grow.components.JarsRegrow.ZeroState.titleNoJars',
    defaultMessage: 'Nothing to refill{br}right now',
  },
  bodyNoJars: {
    id: 'Grow.components.JarsRegrow.ZeroState.bodyNoJars',
    defaultMessage: 'Put your $ROZIV to work and create a Jar',
  },
  titleJarsLocked: {
    id: 'Grow.components.JarsRegrow.ZeroState.titleJarsLocked',
    defaultMessage: 'All your Jars are actively{br}earning you $ROZIV',
  },
  bodyJarsLocked: {
    id: 'Grow.components.JarsRegrow.ZeroState.bodyJarsLocked',
    defaultMessage: 'We’ll let you know when they’re ready to refill. Why not put in some more $ROZIV?',
  },
};

const growableWidget = featureFlag('feature_jars_restake_all_growable_widget', false);
const promoWidget = featureFlag('feature_jars_restake_all_promo_widget', false);

export function ZeroState() {
  const side = 0.65 * useFrameSize().width;
  const hasJars = useAppSelector(hasActiveJar);
  const offersBalance = useFeatureFlag(growableWidget);
  const offersPromo = useFeatureFlag(promoWidget);
  const { isEnabled: hasPromo } = useGrowPromoView();
  return (
    <>
      <Animation
        source={lazyAnimations.floatingCoins}
        images={imageFolders.floatingCoins}
        autoPlay
        loop
        style={[styles.coins, { width: side, height: side }]}
      />
      <View style={styles.texts}>
        <TextStyles.TitleM role="heading" style={looks.centred}>
          <FormattedMessage {...(hasJars ? messages.titleJarsLocked : messages.titleNoJars)} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={looks.centredDim}>
          <FormattedMessage {...(hasJars ? messages.bodyJarsLocked : messages.bodyNoJars)} />
        </TextStyles.BodyM>
      </View>
      {offersBalance && <Growable />}
      {offersPromo && hasPromo && (
        <View style={styles.edgeToEdge}>
          <GrowPromoView />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  coins: { alignSelf: 'center' },
  texts: { gap: rem(8), marginBottom: rem(8) },
  edgeToEdge: { marginHorizontal: rem(-16) },
});
