import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useHandleError } from 'src/shared/errors/useHandleError';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import { getCanSendAgain, lookUpPayment, sendAgain } from '../../store/polls/paymentDoubt';
import type { Proposal } from '../../store/polls/records';

const lost = {
  title: { id: 'Dashboard.components.Vote.Doubtful.title', defaultMessage: 'Not confirmed yet' },
  description: {
    id: 'Dashboard.components.Vote.Doubtful.description',
    defaultMessage: 'Your payment may not have left your phone. Send it again: it can’t be taken twice.',
  },
  action: { id: 'Dashboard.components.Vote.Doubtful.action', defaultMessage: 'Send again' },
};

const INTERVAL = 5000;

interface Props {
  purpose: PaymentPurpose;
  /** The poll or topic as the screen shows it. */
  proposal: Proposal;
  messages: Record<'title' | 'description', MessageDescriptor>;
  /** Asks the server, which may know more. */
  onLook: () => void;
  /** Fails where the payment would buy nothing any more. */
  ensureDue: () => Promise<unknown>;
}

/** Stands in a swipe's place as long as nobody knows whether it was paid, and finds out. */
export function Doubtful({ purpose, proposal, messages, onLook, ensureDue }: Props) {
  const store = useAppStore();
  const isLost = useAppSelector(getCanSendAgain(purpose, proposal.required_roziv.roziv));
  const [isSending, setSending] = useState(false);
  const handleError = useHandleError('voting', lost.title);
  const look = useEffectEvent(() => {
    onLook();
    void lookUpPayment(store, purpose);
  });
  useEffect(() => {
    look();
    const timer = setInterval(() => look(), INTERVAL);
    return () => clearInterval(timer);
  }, [purpose]);
  const send = async () => {
    setSending(true);
    await sendAgain(store, purpose, ensureDue).catch(handleError);
    setSending(false);
  };
  const { title, description } = isLost ? lost : messages;
  return (
    <Accessory.View style={styles.panel}>
      <TextStyles.CalloutL role="status" style={styles.centred}>
        <FormattedMessage {...title} />
      </TextStyles.CalloutL>
      <TextStyles.BodyS style={[styles.centred, styles.dim]}>
        <FormattedMessage {...description} />
      </TextStyles.BodyS>
      {isLost && (
        <Button
          color={ButtonColor.SEMIWHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_12}
          loading={isSending}
          onPress={() => void send()}
          style={styles.action}
        >
          <FormattedMessage {...lost.action} />
        </Button>
      )}
    </Accessory.View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: rem(24) },
  centred: { textAlign: 'center' },
  dim: { marginTop: rem(4), color: Colors.white60 },
  action: { marginTop: rem(16) },
});
