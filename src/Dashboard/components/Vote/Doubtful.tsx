import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { PaymentPurpose } from 'src/shared/payments/paymentNotesSlice';
import { useAppStore } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import { lookUpPayment } from '../../store/polls/paymentDoubt';

const INTERVAL = 5000;

interface Props {
  purpose: PaymentPurpose;
  messages: Record<'title' | 'description', MessageDescriptor>;
  /** Asks the server, which may know more. */
  onLook: () => void;
}

/** Stands in a swipe's place as long as nobody knows whether it was paid, and finds out. */
export function Doubtful({ purpose, messages, onLook }: Props) {
  const store = useAppStore();
  const look = useEffectEvent(() => {
    onLook();
    void lookUpPayment(store, purpose);
  });
  useEffect(() => {
    look();
    const timer = setInterval(() => look(), INTERVAL);
    return () => clearInterval(timer);
  }, [purpose]);
  return (
    <Accessory.View style={styles.panel}>
      <TextStyles.CalloutL role="status" style={styles.centred}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <TextStyles.BodyS style={[styles.centred, styles.dim]}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyS>
    </Accessory.View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: rem(24) },
  centred: { textAlign: 'center' },
  dim: { marginTop: rem(4), color: Colors.white60 },
});
