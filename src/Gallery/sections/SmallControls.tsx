/*
 * Shows the small shared controls on one gallery page, in fixed variants side by side. Two pieces
 * of state make it interactive: one boolean drives the linked switches and checkboxes, and another
 * raises and removes the dimming layer that lies after the page. The rest gets constant props, so
 * its look depends on its own code and, for the timers, on the clock. The notification request
 * sits in a toast provider of its own, apart from the other controls.
 */
import { getUnixTime } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { OfferTimer } from 'src/Nft/components/OfferTimer';
import { Button, ButtonColor, Colors } from 'src/shared/design';
import { ToastProvider } from 'src/shared/toasts';
import { Checkbox } from 'src/shared/ui/Checkbox';
import { DimView } from 'src/shared/ui/DimView';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { ExchangeInfoItemBackground } from 'src/shared/ui/ExchangeInfoItemBackground';
import { GradientCircularProgress } from 'src/shared/ui/GradientCircularProgress';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { Recommended } from 'src/shared/ui/Recommended/Recommended';
import { SparklesIcon } from 'src/shared/ui/SparklesIcon';
import { OnboardingButtons } from 'src/shared/ui/StepByStepOnboarding/OnboardingButtons';
import { Switch } from 'src/shared/ui/Switch';
import { ThumbsUp } from 'src/shared/ui/ThumbsUp';
import { UserAvatar } from 'src/shared/ui/UserAvatar/UserAvatar';
import { FeatureFlags } from '../FeatureFlags';
import { Page, Shelf } from '../Shelf';

/**
 * Passed whole to NotificationRequest, so the four keys form one set. Each entry pairs an id with
 * the English default text.
 */
const messages = {
  heading: { id: 'Gallery.sections.SmallControls.heading', defaultMessage: 'Notify me' },
  caption: { id: 'Gallery.sections.SmallControls.caption', defaultMessage: 'Find out when your jar is full' },
  action: { id: 'Gallery.sections.SmallControls.action', defaultMessage: 'Turn on' },
  thanks: { id: 'Gallery.sections.SmallControls.thanks', defaultMessage: 'Notifications are on' },
};

/**
 * Worked out once, when the module is loaded, in whole Unix seconds: 26 * 3600 = 93600 seconds
 * from then. Being more than a day ahead, it gives the timers with and without days something to
 * differ in. Rendering again doesn't move the end, so the countdown isn't restarted by a state
 * change.
 */
const tomorrow = getUnixTime(new Date()) + 26 * 3600;

/**
 * The feature flag wrapper encloses the page and the dimming layer alike, so both render beneath
 * it.
 */
export default function SmallControls() {
  // Shared by two switches and two checkboxes. The second of each pair shows the opposite and
  // turns the reported value round before storing it: while this is true it shows false, a press
  // reports true, and false is stored. All four therefore change together. The disabled ones have
  // a fixed value and no handler.
  const [isOn, setOn] = useState(true);
  // Set by the button on the page and cleared by a press on the dimming layer itself.
  const [isDimmed, setDimmed] = useState(false);
  // A Reanimated shared value because the ring takes its progress in that form. Nothing here
  // writes to it, so it stays at 70.
  const progress = useSharedValue(70);
  // The dimming layer is a sibling after the page, not a child of it, so it isn't laid out among
  // the shelves.
  return (
    <FeatureFlags>
      <Page>
        <Shelf title="on and off">
          <View style={styles.row}>
            <Switch value={isOn} onValueChange={setOn} />
            <Switch value={!isOn} onValueChange={(value) => setOn(!value)} />
            <Switch value disabled />
            <Checkbox value={isOn} onValueChange={setOn} />
            <Checkbox value={!isOn} onValueChange={(value) => setOn(!value)} />
            <Checkbox value disabled />
          </View>
        </Shelf>
        <Shelf title="avatars">
          <View style={styles.row}>
            <UserAvatar size={48} user={{ fullname: 'Mia Novak' }} isGradientBackground />
            <UserAvatar
              size={48}
              user={{ username: 'runner 🏃🏽‍♀️' }}
              borderWidth={2}
              borderColor={Colors.white30}
            />
            <UserAvatar
              size={48}
              user={{ first_name: 'Ali' }}
              radius={12}
              iconSize={16}
              isGradientBackground
            />
            <UserAvatar size={48} />
          </View>
        </Shelf>
        <Shelf title="pictures and rings">
          <View style={styles.row}>
            <ErrorIcon style={styles.error} />
            <SparklesIcon fill={Colors.yellow} />
            <GradientCircularProgress radius={36} progress={progress} rotation={-90} />
            <ThumbsUp size={100} />
          </View>
        </Shelf>
        <Shelf title="time left">
          <OfferTimer endsAt={tomorrow} />
          <OfferTimer endsAt={tomorrow} showDays={false} />
        </Shelf>
        <ToastProvider>
          <NotificationRequest messages={messages} />
        </ToastProvider>
        <View>
          <Recommended />
          <Button color={ButtonColor.WHITE} onPress={() => setDimmed(true)}>
            Dim the page
          </Button>
        </View>
        <View style={styles.row}>
          {['sell', 'buy'].map((side) => (
            <View key={side} style={styles.card}>
              <ExchangeInfoItemBackground side={side} />
            </View>
          ))}
        </View>
        <View>
          <OnboardingButtons actionButtonTitle="Next" backButtonEnabled />
          <OnboardingButtons actionButtonTitle="Get started" actionButtonExpanded backButtonEnabled />
        </View>
        <ThumbsUp size={120} dropShadow />
      </Page>
      <DimView visible={isDimmed} onPress={() => setDimmed(false)} />
    </FeatureFlags>
  );
}

/**
 * The flexible cards split their row equally, whatever its width, but need the fixed height
 * because they hold only a background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  error: { width: 70, height: 70 },
  card: { flex: 1, height: 100 },
});
