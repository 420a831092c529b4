import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconType, rem } from 'src/shared/design';
import { useTriviaNavigation } from '../../hooks/useTriviaNavigation';

const messages = {
  close: { id: 'Trivia.components.Summary.CloseButton.close', defaultMessage: 'Close' },
};

export function CloseButton() {
  const { formatMessage } = useIntl();
  const { goBack } = useTriviaNavigation();
  return (
    <TouchableOpacity
      role="button"
      aria-label={formatMessage(messages.close)}
      onPress={goBack}
      style={touchReach(rem(6))}
    >
      <LinearGradient
        colors={['rgba(70, 11, 76, 0.8)', Colors.darkPurple80]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.plate}
      >
        <Icon type={IconType.CROSS} />
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  plate: { padding: rem(8), borderWidth: 1, borderColor: Colors.white, borderRadius: rem(12) },
});
