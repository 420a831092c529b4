/*
 * Greets the user with two pictures, a text and a button that leads on to the prize draws. The
 * cross, the button and the back button all end in the same `close`, which reports the event, sets
 * the visited flag in the rewards store and goes back, in this order.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import filledJar from 'assets/images/grow/jar_filled.webp';
import intro from 'assets/images/rewards/intro.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { introEvent } from '../events';
import { rewardsActions } from '../store/rewardsSlice';

const messages = {
  title: {
    id: 'Rewards.screens.RewardsIntro.title',
    defaultMessage: 'Grow your ROZIV to get amazing rewards',
  },
  heading: {
    id: 'Rewards.screens.RewardsIntro.heading',
    defaultMessage: 'The more you have in Vovivi Zede the more rewards you can get',
  },
  action: { id: 'Rewards.screens.RewardsIntro.action', defaultMessage: "Let's go" },
};

/**
 * At module level, so that the focus effect gets the same function with every render and reports
 * one view for each focus.
 */
const trackView = () => analytics.trackEvent(introEvent.SCREEN_VIEWED);

export function RewardsIntro() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  useFocusEffect(trackView);

  const close = () => {
    analytics.trackEvent(introEvent.SCREEN_CLOSED);
    // Has to come before `goBack`: the list reads this flag as soon as it has the focus again, and
    // would navigate here once more if it were still unset.
    dispatch(rewardsActions.setVisited());
    goBack();
  };

  // The back button closes it for good too: otherwise the list would open it again at once.
  useBackPress(useIsFocused(), close);

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={close} />
      <View style={styles.card}>
        <View style={styles.pictures}>
          <FastImage source={intro} resizeMode="contain" style={StyleSheet.absoluteFill} />
          <FastImage source={filledJar} resizeMode="contain" style={styles.jar} />
        </View>
        <View style={styles.texts}>
          <TextStyles.TitleM role="heading" style={styles.title}>
            <FormattedMessage {...messages.title} />
          </TextStyles.TitleM>
          <TextStyles.BodyM style={styles.heading}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.BodyM>
          <Button onPress={close}>
            <FormattedMessage {...messages.action} />
          </Button>
        </View>
      </View>
    </SafeAreaView>
  );
}

/**
 * The jar hangs rem(24) below the box of the pictures and into that of the texts. Their top
 * padding of rem(48) leaves rem(24) between the jar and the title, so the two values belong
 * together. `overflow: 'hidden'` on the card cuts the pictures off at its rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: {
    flex: 1,
    margin: rem(16),
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white5,
  },
  pictures: { flex: 1 },
  jar: { position: 'absolute', bottom: rem(-24), width: '100%', height: '70%' },
  texts: { padding: rem(24), paddingTop: rem(48) },
  title: { textAlign: 'center' },
  heading: { marginTop: rem(12), marginBottom: rem(24), textAlign: 'center', color: Colors.white80 },
});
