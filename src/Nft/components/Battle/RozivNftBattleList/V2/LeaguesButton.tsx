/*
 * Shows a cup and the translated word for leagues inside a HeaderPill, and hands each press to its
 * parent.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { CupIcon } from '../../../icons';
import { HeaderPill } from './HeaderPill';

const messages = {
  title: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.LeaguesButton.title',
    defaultMessage: 'Leagues',
  },
};

interface Props {
  onLeaguesPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const LeaguesButton = ({ onLeaguesPress, style }: Props) => (
  <HeaderPill onPress={onLeaguesPress} style={style}>
    <CupIcon size={18} testID={heroScreen.cupIcon} />
    <View style={styles.title}>
      <FittedLine as={TextStyles.BodyM} testID={heroScreen.leaguesButtonTitle}>
        <FormattedMessage {...messages.title} />
      </FittedLine>
    </View>
  </HeaderPill>
);

/**
 * In React Native flexShrink is 0 by default. Without this the title would keep its full width and
 * a long translation could run past the pill's edge; the cup keeps its size.
 */
const styles = StyleSheet.create({ title: { flexShrink: 1 } });
