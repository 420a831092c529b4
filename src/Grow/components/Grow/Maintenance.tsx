/*
 * Fills the screen with a fixed notice that asks the user to update the app: a faint backdrop, a
 * picture of a jar, a heading, a text and a button. It reads no jar data and keeps no state, and
 * its one action hands over to AppUpdate. The bottom padding follows the tab bar's inset, so the
 * button can be scrolled clear of the bar.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import background from 'assets/images/growV2/grow_maintenance_bg.webp';
import jar from 'assets/images/growV2/jar_maintenance.webp';
import { AppUpdate } from 'src/AppUpdate/AppUpdate';
import { Button, rem, TextStyles } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { looks } from '../shared/looks';

/**
 * No values are passed along for the {br} marks in the body; dealing with them is left to
 * FlowingMessage.
 */
const messages = {
  title: { id: 'Grow.components.Grow.Maintenance.title', defaultMessage: 'Jars need an update' },
  body: {
    id: 'Grow.components.Grow.Maintenance.body',
    defaultMessage:
      'To continue using the Vovivi Zede without{br}any issues, please make sure you have the{br}latest version of our app.',
  },
  action: { id: 'Grow.components.Grow.Maintenance.action', defaultMessage: 'Update your app' },
};

/** Stands in for everything about jars while they are under maintenance. */
export const Maintenance = () => (
  <ScrollView bounces={false} contentContainerStyle={[styles.area, { paddingBottom: useTabBarInset() }]}>
    <View>
      <FastImage source={background} style={styles.background} />
      <FastImage source={jar} style={styles.jar} />
    </View>
    <View style={styles.texts}>
      <TextStyles.TitleL role="heading" style={looks.centred}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyS style={looks.centredDim}>
        <FlowingMessage {...messages.body} />
      </TextStyles.BodyS>
      <Button onPress={() => void AppUpdate.startUpdate(true)} style={styles.button}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  </ScrollView>
);

/**
 * Growing to the full height is what gives the centring room to work, and taller content still
 * scrolls. The backdrop is out of the flow, so the jar alone sets the height of their box: at a
 * width of 375 that is 250, and the backdrop runs from -75 to 445, on behind the texts.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, justifyContent: 'center' },
  background: { position: 'absolute', top: '-30%', width: '100%', aspectRatio: 375 / 520, opacity: 0.4 },
  jar: { width: '100%', aspectRatio: 375 / 250 },
  texts: { gap: rem(10), padding: rem(16) },
  button: { marginTop: rem(14), marginHorizontal: rem(16) },
});
