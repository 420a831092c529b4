/*
 * Writes a small pink caption that says who offers a quest. Only the partner kind gets the partner
 * text. Any other string, even an unknown one, falls back to the house's own, so a new kind needs
 * a branch here.
 */
import { FormattedMessage } from 'react-intl';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { QuestKind } from '../../store/questRules';

const messages = {
  fromRoziv: { id: 'Learn.components.Quest.Heading.fromRoziv', defaultMessage: 'FROM ROZIV' },
  ourPartner: { id: 'Learn.components.Quest.Heading.ourPartner', defaultMessage: 'OUR PARTNER' },
};

/** Says who offers a quest. */
export const Heading = ({ kind, style }: { kind: string; style?: StyleProp<TextStyle> }) => (
  <TextStyles.FootnoteCaps style={[{ color: Colors.pink }, style]}>
    <FormattedMessage {...(kind === QuestKind.PARTNER ? messages.ourPartner : messages.fromRoziv)} />
  </TextStyles.FootnoteCaps>
);
