/*
 * Draws the like, copy and share buttons for one answer as a row. It keeps no state of its own:
 * the heart is filled or hollow by the answer that is passed in, and a press only reports to the
 * caller. The heart therefore changes only once the caller passes an answer with the new value.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { triggerHaptic } from 'platform/haptics';
import { Colors, Icon, IconFilling, IconSize, IconType, rem } from 'src/shared/design';
import type { AiAnswer } from '../../store/rozivAiApi';
import { ShareSvg } from './ShareSvg';

const messages = {
  like: { id: 'RozivAi.components.Answer.Actions.like', defaultMessage: 'Like' },
  copy: { id: 'RozivAi.components.Answer.Actions.copy', defaultMessage: 'Copy' },
  share: { id: 'RozivAi.components.Answer.Actions.share', defaultMessage: 'Share' },
};

interface Props {
  answer: AiAnswer;
  onLikePress: (like: boolean) => void;
  onCopyPress: () => void;
  onSharePress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Actions({ answer: { liked }, onLikePress, onCopyPress, onSharePress, style }: Props) {
  const { formatMessage } = useIntl();
  // Sends the state that is wanted, not a bare toggle: with `liked` true the caller gets false.
  // The haptic runs first, for taking a like back as well as for giving one.
  const like = () => {
    triggerHaptic('notificationSuccess');
    onLikePress(!liked);
  };
  // Builds all three buttons. Leaving `isChecked` out makes a plain button, while false still
  // makes a checkbox, since the test is against undefined and not for truth. The label is needed
  // because an icon alone gives a screen reader no words.
  const button = (label: string, onPress: () => void, icon: ReactNode, isChecked?: boolean) => (
    <TouchableOpacity
      role={isChecked === undefined ? 'button' : 'checkbox'}
      aria-label={label}
      aria-checked={isChecked}
      onPress={onPress}
      style={styles.button}
    >
      {icon}
    </TouchableOpacity>
  );
  return (
    <View style={[styles.row, style]}>
      {button(
        formatMessage(messages.like),
        like,
        <Icon
          type={IconType.HEART}
          size={IconSize.BIG}
          filling={liked ? IconFilling.FILLED : IconFilling.OUTLINE}
          color={liked ? Colors.pink : Colors.white}
        />,
        liked,
      )}
      {button(formatMessage(messages.copy), onCopyPress, <Icon type={IconType.COPY} size={IconSize.BIG} />)}
      {button(formatMessage(messages.share), onSharePress, <ShareSvg />)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(12) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(64),
    height: rem(56),
    borderRadius: rem(18),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: 'rgb(27, 13, 58)',
  },
});
