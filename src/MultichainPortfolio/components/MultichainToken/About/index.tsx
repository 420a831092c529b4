/*
 * Shows a token's description in a section titled with the token's name. The token is looked up by
 * its symbol.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { useMultichainToken } from '../../../hooks/useMultichainToken';
import { Section } from '../Section';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.About.index.title',
    defaultMessage: 'About {name}',
  },
};

export function About({ symbol }: { symbol: string }) {
  const token = useMultichainToken(symbol);
  // Covers a token that isn't found as well as a missing or empty description, so a title never
  // stands over an empty card.
  if (!token?.description) return null;
  return (
    <Section title={<FormattedMessage {...messages.title} values={{ name: token.name }} />}>
      <TextStyles.BodyS style={styles.text}>{token.description}</TextStyles.BodyS>
    </Section>
  );
}

const styles = StyleSheet.create({ text: { color: Colors.white80 } });
