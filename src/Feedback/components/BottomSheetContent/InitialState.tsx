import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { feedbackCard } from 'src/shared/testIds';
import { AnimatedEmoji } from 'src/shared/ui/AnimatedEmoji/AnimatedEmoji';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { Card } from './Card';

const messages = {
  title: {
    id: 'Feedback.components.BottomSheetContent.InitialState.title',
    defaultMessage: 'Enjoying{br}ROZIV wallet ?',
  },
  description: {
    id: 'Feedback.components.BottomSheetContent.InitialState.description',
    defaultMessage: 'Let us know how you feel',
  },
  laterAction: {
    id: 'Feedback.components.BottomSheetContent.InitialState.laterAction',
    defaultMessage: 'Ask me later',
  },
  unhappy: {
    id: 'Feedback.components.BottomSheetContent.InitialState.unhappy',
    defaultMessage: 'Not really',
  },
  happy: { id: 'Feedback.components.BottomSheetContent.InitialState.happy', defaultMessage: 'I love it' },
};

interface Props {
  onPositivePress: () => void;
  onNegativePress: () => void;
  onLaterPress: () => void;
}

export function InitialState({ onPositivePress, onNegativePress, onLaterPress }: Props) {
  const { formatMessage } = useIntl();
  const faces = [
    {
      emoji: AnimatedEmojiType.MEH,
      testID: feedbackCard.mehEmoji,
      label: messages.unhappy,
      onPress: onNegativePress,
    },
    {
      emoji: AnimatedEmojiType.HEART_EYES,
      testID: feedbackCard.yayEmoji,
      label: messages.happy,
      onPress: onPositivePress,
    },
  ];

  return (
    <View style={styles.column}>
      <Card
        head={
          <>
            <TextStyles.TitleL role="heading" style={styles.centred} testID={feedbackCard.title}>
              <FormattedMessage {...messages.title} />
            </TextStyles.TitleL>
            <TextStyles.BodyM style={[styles.centred, styles.faint]} testID={feedbackCard.subtitle}>
              <FormattedMessage {...messages.description} />
            </TextStyles.BodyM>
          </>
        }
      >
        <View style={styles.faces}>
          {faces.map(({ emoji, testID, label, onPress }) => (
            <Pressable
              key={emoji}
              role="button"
              aria-label={formatMessage(label)}
              testID={testID}
              onPress={onPress}
              style={styles.face}
            >
              <View style={styles.emoji}>
                <AnimatedEmoji emoji={emoji} />
              </View>
            </Pressable>
          ))}
        </View>
      </Card>
      <Button type={ButtonType.TERTIARY} onPress={onLaterPress} testID={feedbackCard.laterButton}>
        <FormattedMessage {...messages.laterAction} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(8) },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
  faces: { flexDirection: 'row', gap: 1 },
  face: { flex: 1, alignItems: 'center', paddingVertical: rem(24), backgroundColor: Colors.white10 },
  emoji: { width: rem(64), height: rem(64) },
});
