/*
 * Puts together the panel from which a reply is submitted: the fee, the offer of the questionnaire
 * and the swipe. `enabled` comes from the parent and unlocks both the swipe and the questionnaire,
 * while a hook here tells whether the questionnaire is already done. The submitting itself is left
 * to `onSwipe`.
 */
import type { Ref } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { useHasDemographicData } from '../../../hooks/useDemographicData';
import type { TopicRecord } from '../../../store/polls/records';
import { AdditionalDataButton } from './AdditionalDataButton';
import { BottomDrawer, DEMOGRAPHIC_DATA_REWARD } from './BottomDrawer';

const messages = {
  action: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.index.action',
    defaultMessage: 'Swipe to submit',
  },
  submissionFee: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.index.submissionFee',
    defaultMessage: 'Submission Fee',
  },
  fee: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.index.fee',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
};

interface Props {
  topic: TopicRecord;
  /** All answers are valid. */
  enabled: boolean;
  /**
   * Called by the swipe button, which stays disabled until `enabled` is true.
   */
  onSwipe: () => void;
  /**
   * Passed on to the swipe button, so the parent holds that button's handle and not one of the
   * drawer.
   */
  buttonRef: Ref<SwipeHandle>;
}

/** What a reply costs, what the questionnaire brings, and the swipe that submits. */
export function ActionBottomDrawer({ topic, enabled, onSwipe, buttonRef }: Props) {
  const { navigate } = useAppNavigation();
  // When true, the offer changes to its finished texts and can no longer be pressed, even if
  // `enabled` is true.
  const hasData = useHasDemographicData();
  // The event is sent before the screen changes. Its `reward` is the same constant that the button
  // shows, so the reported and the promised amount cannot drift apart.
  const openQuestionnaire = () => {
    analytics.trackEvent(crowdsourceEvent.CLICKED_ADDITIONAL_DATA, { reward: DEMOGRAPHIC_DATA_REWARD });
    navigate('DemographicQuestionnaire');
  };
  return (
    <BottomDrawer style={styles.drawer}>
      <View style={styles.box}>
        <View style={styles.fee}>
          <TextStyles.BodyM style={styles.label}>
            <FormattedMessage {...messages.submissionFee} />
          </TextStyles.BodyM>
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.fee} values={{ amount: topic.required_roziv.human }} />
          </TextStyles.CalloutL>
        </View>
        <AdditionalDataButton
          rewardAmount={DEMOGRAPHIC_DATA_REWARD}
          disabled={!enabled}
          finished={hasData}
          onPress={openQuestionnaire}
        />
      </View>
      <SwipeableButton ref={buttonRef} disabled={!enabled} onSwipe={onSwipe}>
        <SwipeLabel>
          <FormattedMessage {...messages.action} />
        </SwipeLabel>
      </SwipeableButton>
    </BottomDrawer>
  );
}

/**
 * `drawer` is handed to `BottomDrawer` and lands on its gradient panel, the direct parent of the
 * box and the swipe button; that is why its gap parts the two.
 */
const styles = StyleSheet.create({
  drawer: { gap: rem(12) },
  box: { gap: rem(12), padding: rem(12), borderRadius: rem(16), backgroundColor: Colors.white5 },
  fee: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  label: { flex: 1 },
});
