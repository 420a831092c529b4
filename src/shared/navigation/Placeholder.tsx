/*
 * Draws a notice under a navigation bar, for whichever route it is mounted on. Whether it lies in
 * a sheet and whether it starts a tab decide the bar's button and the frame around the content.
 */
import { useRoute } from '@react-navigation/native';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/maintenance/not_built.webp';
import { TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { useAppNavigation } from './appNavigation';
import { RouteSheet, useIsInSheet } from './RouteSheet';
import { useIsStartOfTab } from './useIsStartOfTab';

const messages = {
  text: {
    id: 'shared.navigation.Placeholder.text',
    defaultMessage: 'This part of the wallet is still being built.',
  },
};

/** Stands in for a screen or sheet that is not built yet. */
export function Placeholder() {
  // The route's name goes into the testID, so that placeholders of different routes can be told
  // apart.
  const { name } = useRoute();
  const { goBack } = useAppNavigation();
  const isInSheet = useIsInSheet();
  const isStartOfTab = useIsStartOfTab();

  // The start of a tab has nothing to go back to and gets no button, which is decided before the
  // sheet is considered. Elsewhere both kinds of button call the same goBack.
  const content = (
    <View style={styles.screen} testID={`placeholder-${name}`}>
      <NavigationBar
        ignoreSafeArea={isInSheet}
        leftButtonType={isStartOfTab ? undefined : isInSheet ? LeftButtonType.CLOSE : LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <View style={styles.message}>
        <FastImage source={picture} aria-hidden style={styles.picture} />
        <TextStyles.TitleS role="heading" style={styles.title}>
          <FormattedMessage {...messages.text} />
        </TextStyles.TitleS>
      </View>
    </View>
  );
  return isInSheet ? <RouteSheet>{content}</RouteSheet> : content;
}

/**
 * With flexGrow alone the content keeps its own height, which a sheet sized by its content needs.
 * The bottom padding of 96 lifts the message 48 above the middle.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(32),
    paddingBottom: rem(96),
  },
  picture: { width: rem(240), height: rem(200) },
  title: { marginTop: rem(12), textAlign: 'center' },
});
