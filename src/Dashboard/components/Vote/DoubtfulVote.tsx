import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppStore } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import type { Id } from 'src/utils/ids';
import { getPoll } from '../../store/polls/pollRequests';
import { lookUpVote } from '../../store/polls/votePayment';

const messages = {
  title: { id: 'Dashboard.components.Vote.DoubtfulVote.title', defaultMessage: 'Your vote is on its way' },
  description: {
    id: 'Dashboard.components.Vote.DoubtfulVote.description',
    defaultMessage: 'We’re checking whether it has arrived. There’s no need to vote again.',
  },
};

const INTERVAL = 5000;

/** Stands in the swipe's place as long as nobody knows whether the vote was paid, and finds out. */
export function DoubtfulVote({ pollId }: { pollId: Id }) {
  const store = useAppStore();
  useEffect(() => {
    const look = () => {
      void store.dispatch(getPoll({ id: pollId }));
      void lookUpVote(store, pollId);
    };
    look();
    const timer = setInterval(look, INTERVAL);
    return () => clearInterval(timer);
  }, [pollId, store]);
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
