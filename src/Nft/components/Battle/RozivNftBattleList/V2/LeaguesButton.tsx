import { FormattedMessage } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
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
    <CupIcon testID={heroScreen.cupIcon} />
    <TextStyles.BodyM numberOfLines={1} testID={heroScreen.leaguesButtonTitle}>
      <FormattedMessage {...messages.title} />
    </TextStyles.BodyM>
  </HeaderPill>
);
