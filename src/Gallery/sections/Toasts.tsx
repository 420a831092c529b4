/*
 * Shows the toast cards as still pictures, then the live machinery that displays them. The same
 * set of buttons is mounted twice: in the panel, under the page's provider, and in the sheet,
 * under a provider of its own. Each set talks to the nearest provider, so the two can be compared.
 * The top and bottom containers and the bottom host come after the page, inside the outer
 * provider.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomToastsContainer, BottomToastsHost } from 'libs/toasts';
import { AppFrame } from 'platform/frame';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem } from 'src/shared/design';
import {
  NotificationEventType,
  ToastFabric,
  ToastProvider,
  ToastsContainer,
  useToast,
  withToastProvider,
} from 'src/shared/toasts';
import { AnimojiToastView } from 'src/shared/toasts/AnimojiToastView';
import { NotificationView } from 'src/shared/toasts/NotificationView';
import { ToastView } from 'src/shared/toasts/ToastView';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { setLocked } from 'src/shared/ui/ScreenLock/lockState';
import { Page, Shelf } from '../Shelf';

/**
 * The caller's props are spread last, so they bring the handler and label and could also replace
 * the defaults.
 */
const Action = (props: ComponentProps<typeof Button>) => (
  <Button color={ButtonColor.SEMIWHITE} size={ButtonSize.SMALL} type={ButtonType.SECONDARY} {...props} />
);

/**
 * Sets the shared lock state for 3000 ms, to see what toasts do meanwhile. The timer belongs to no
 * component, so the lock is lifted even if the page has been left by then.
 */
const lockForAWhile = () => {
  setLocked(true);
  setTimeout(() => setLocked(false), 3000);
};

/**
 * Must be rendered below a toast provider. Where it is mounted decides which one answers.
 */
function Actions() {
  const { show, hide } = useToast();
  // Kept per mounted set, so the panel and the sheet number their toasts separately.
  const [count, setCount] = useState(1);
  // Gives each toast a different text: the first press shows "Copied 1", the next "Copied 2". The
  // button after it does the opposite and sends the same text under one fixed id with every press.
  const copy = () => {
    setCount(count + 1);
    show(ToastFabric.success(`Copied ${count}`));
  };
  // Passes the event type explicitly, next to a title and a message.
  const fail = () =>
    show(ToastFabric.notification('Claim failed', 'Try again in a moment.', { eventType: 'failure' }));
  return (
    <View style={styles.actions}>
      <Action onPress={copy}>Success</Action>
      <Action onPress={() => show(ToastFabric.success('Address copied', { id: 'address_copied' }))}>
        Once
      </Action>
      <Action onPress={() => show(ToastFabric.error('Something went wrong'))}>Error</Action>
      <Action onPress={fail}>Notification</Action>
      <Action
        onPress={() =>
          show(ToastFabric.animoji('cool', 'Quest started', 'Finish it before the time runs out.'))
        }
      >
        Emoji
      </Action>
      <Action onPress={() => show(ToastFabric.warning('Fees are high', 'The network is busy.'))}>
        Warning
      </Action>
      <Action onPress={() => show({ ...ToastFabric.success('Saved'), position: 'bottom' })}>Bottom</Action>
      <Action onPress={() => hide()}>Hide all</Action>
    </View>
  );
}

/**
 * Wrapped once at module level. Wrapping during render would create a new component type each
 * time, and React would then remount the sheet and lose its count and toasts.
 */
const Sheet = withToastProvider(() => (
  <View style={styles.sheet}>
    <Actions />
  </View>
));

/** The cards as they look, and below them what shows them. */
export default function Toasts() {
  // The cards on the page are rendered directly and need no provider to appear. Those for event
  // types and emojis come from the enums, so new members get a card by themselves. The containers
  // must stay inside the provider whose toasts they show.
  return (
    <AppFrame>
      <ToastProvider>
        <Page>
          <Shelf title="Messages">
            <ToastView backgroundColor="#308d6a" message="Address copied" />
            <ToastView
              backgroundColor="#ed3535"
              message="Something went wrong. Check your connection and try again."
            />
          </Shelf>
          <Shelf title="Notifications">
            {Object.values(NotificationEventType).map((eventType) => (
              <NotificationView
                key={eventType}
                eventType={eventType}
                message="Your order has been handled."
                title={eventType}
              />
            ))}
            <NotificationView message="Without a title, and long enough to need a second line in the card." />
          </Shelf>
          <Shelf title="Emojis">
            {Object.values(AnimatedEmojiType).map((emoji) => (
              <AnimojiToastView
                key={emoji}
                animoji={emoji}
                message="Finish it in time."
                title="Quest started"
              />
            ))}
          </Shelf>
          <Shelf title="A screen with toasts of its own">
            <View testID="sheet">
              <Sheet />
            </View>
          </Shelf>
        </Page>
        <BottomToastsHost />
        <View style={styles.panel} testID="app">
          <Actions />
          <Action onPress={lockForAWhile}>Lock for three seconds</Action>
        </View>
        <ToastsContainer.Top />
        <BottomToastsContainer style={styles.bottomToasts} />
      </ToastProvider>
    </AppFrame>
  );
}

/**
 * The bottom toasts are inset with start and end, which follow the writing direction, where left
 * and right would not.
 */
const styles = StyleSheet.create({
  bottomToasts: { start: rem(16), end: rem(16) },
  panel: { padding: rem(16), gap: rem(8), backgroundColor: Colors.violet },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  sheet: { padding: rem(16), paddingTop: rem(160), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
