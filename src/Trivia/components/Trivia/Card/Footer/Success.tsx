/*
 * Confirms the place, and asks for notifications if the user can't be reached yet. The
 * notification state in the store decides between the two panels. The button dispatches the
 * permission request, and a change in that state then brings up the plain panel without any local
 * state.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { Button, ButtonColor, ButtonSize } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { requestUserPermission, selectEnabled, selectRequested } from 'src/shared/store/notifications';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { StatusPanel } from './panels';

const messages = {
  title: { id: 'Trivia.components.Trivia.Card.Footer.Success.messages.title', defaultMessage: 'You’re in!' },
  titleNoPush: {
    id: 'Trivia.components.Trivia.Card.Footer.Success.messages.titleNoPush',
    defaultMessage: 'You’re in, but we can’t reach you',
  },
  body: {
    id: 'Trivia.components.Trivia.Card.Footer.Success.messages.body',
    defaultMessage: 'We’ll keep you notified when the trivia starts',
  },
  bodyNoPush: {
    id: 'Trivia.components.Trivia.Card.Footer.Success.messages.bodyNoPush',
    defaultMessage: 'Turn on notifications to get{br}alerted when the round starts',
  },
  thanks: {
    id: 'Trivia.components.Trivia.Card.Footer.Success.messages.thanks',
    defaultMessage: 'Thanks! We’ll let you know when the Trivia is started!',
  },
  turnOn: { id: 'Trivia.components.Trivia.Card.Footer.Success.messages.turnOn', defaultMessage: 'Turn on' },
};

/** The user has a place, and waits for the round. */
export function Success() {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  // Either one is enough: once a request is on record, the button stays away even if notifications
  // aren't enabled.
  const isReachable = useAppSelector((state) => selectEnabled(state) || selectRequested(state));
  // The hooks stand above this return, so both branches call them in the same order.
  if (isReachable) {
    return (
      <StatusPanel
        title={<FormattedMessage {...messages.title} />}
        body={<FormattedMessage {...messages.body} />}
      />
    );
  }
  // Handed to the permission request as a callback, which decides whether and when the toast
  // appears. The dispatch itself isn't awaited.
  const thank = () => toast.show(ToastFabric.success(formatMessage(messages.thanks)));
  return (
    <StatusPanel
      title={<FormattedMessage {...messages.titleNoPush} />}
      body={<FormattedMessage {...messages.bodyNoPush} />}
      button={
        <Button
          size={ButtonSize.SMALL}
          color={ButtonColor.SEMIWHITE}
          onPress={() => void dispatch(requestUserPermission(thank))}
        >
          <FormattedMessage {...messages.turnOn} />
        </Button>
      }
    />
  );
}
