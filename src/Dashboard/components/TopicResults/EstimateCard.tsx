import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { crowdsourceEvent } from 'src/shared/analytics/crowdsourceEvents';
import { Button, ButtonColor, ButtonSize, Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { keepOrder } from 'src/shared/ui/keepOrder';
import { StepsIcon } from 'src/shared/ui/StepsIcon';
import type { Id } from 'src/utils/ids';
import { useTopicShareLink } from '../../hooks/useTopicShareLink';
import type { TopicReply } from '../../store/polls/records';
import { NUMBER_OF_STEPS } from './numberOfSteps';

const messages = {
  steps: {
    id: 'Dashboard.components.TopicResults.EstimateCard.steps',
    defaultMessage: '{value, number, ::compact-short}',
  },
  equal: { id: 'Dashboard.components.TopicResults.EstimateCard.equal', defaultMessage: '=' },
  changeText: {
    id: 'Dashboard.components.TopicResults.EstimateCard.changeText',
    defaultMessage: 'Change estimation',
  },
  shareText: { id: 'Dashboard.components.TopicResults.EstimateCard.shareText', defaultMessage: 'Share' },
};

/** What a reply estimates, and its comment. */
function readReply({ answers }: TopicReply) {
  const valueOf = (type: string) => answers.find((answer) => answer.type === type)?.value;
  const money = valueOf('currency');
  const comment = valueOf('text');
  const { amount = 0, currency = 'USD' } = typeof money === 'object' ? money : {};
  return { amount, currency, comment: typeof comment === 'object' ? '' : String(comment ?? '') };
}

interface Props {
  topicId: Id;
  reply: TopicReply;
  /** The reply is the user's own. */
  highlighted?: boolean;
  /** Offers to change and share it. */
  onChangeEstimation?: () => void;
}

export function EstimateCard({ topicId, reply, highlighted = false, onChangeEstimation }: Props) {
  const { formatNumber } = useIntl();
  const shareLink = useTopicShareLink();
  const { amount, currency, comment } = readReply(reply);
  const Amount = highlighted ? TextStyles.CalloutL : TextStyles.BodyM;
  const share = () => {
    analytics.trackEvent(crowdsourceEvent.SHARE_TWITTER, { source: 'results', id: topicId });
    if (shareLink) void openUrl(shareLink);
  };
  return (
    <View
      style={[styles.card, highlighted && styles.highlighted]}
      testID={highlighted ? 'ownEstimate' : undefined}
    >
      <View style={styles.line}>
        <View style={styles.pill}>
          <StepsIcon width={rem(12)} height={rem(16)} opacity={0.8} />
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.steps} values={{ value: NUMBER_OF_STEPS }} />
          </TextStyles.CalloutM>
        </View>
        <TextStyles.BodyM>
          <FormattedMessage {...messages.equal} />
        </TextStyles.BodyM>
        <Amount style={styles.amount}>
          {keepOrder(formatNumber(amount, { style: 'currency', currency }))}
        </Amount>
        {highlighted && <Icon type={IconType.TICK} />}
      </View>
      <TextStyles.BodyS style={!highlighted && styles.dim}>{comment}</TextStyles.BodyS>
      {onChangeEstimation && (
        <View style={styles.buttons}>
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.SEMIWHITE}
            onPress={onChangeEstimation}
            style={styles.button}
          >
            <FormattedMessage {...messages.changeText} />
          </Button>
          <Button size={ButtonSize.SMALL} onPress={share} style={styles.button}>
            <FormattedMessage {...messages.shareText} />
          </Button>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: rem(8), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  highlighted: { borderWidth: 1, borderColor: Colors.white30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    paddingVertical: rem(4),
    paddingHorizontal: rem(8),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
  amount: { flex: 1 },
  dim: { color: Colors.white60 },
  buttons: { flexDirection: 'row', gap: rem(8), marginTop: rem(4) },
  button: { flex: 1 },
});
