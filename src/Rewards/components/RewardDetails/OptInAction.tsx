/*
 * Renders the main button of a prize draw as a painted pill with a centred title.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { Painted } from 'src/shared/ui/Painted';

export interface OptInActionProps {
  title: string;
  disabled?: boolean;
  onPress?: () => void;
}

/**
 * A disabled button doubles as a status label: it ignores presses, has a single dark colour in
 * place of the two-colour paint, and dims its title. That is how "Winners to be announced" is
 * shown.
 */
export const OptInAction = ({ title, disabled = false, onPress }: OptInActionProps) => (
  <TouchableOpacity role="button" activeOpacity={0.8} disabled={disabled} onPress={onPress}>
    <Painted paint={disabled ? [Colors.darkPurple] : ['#7B1E5C', Colors.pink]} style={styles.pill}>
      <TextStyles.CalloutL
        style={[styles.title, disabled && styles.dim]}
        testID={rewardsScreen.optInActionText}
      >
        {title}
      </TextStyles.CalloutL>
    </Painted>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: { padding: rem(17), borderRadius: rem(40) },
  title: { textAlign: 'center' },
  dim: { color: Colors.white60 },
});
