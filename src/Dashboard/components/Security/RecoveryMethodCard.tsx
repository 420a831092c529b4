/*
 * Shows how an account can be recovered, in a card with a gradient border. Given a phrase, it
 * splits it into numbered chips; given an empty one, it shows the account's email under a caption
 * saying that the activation email went there. The header is the same in both cases.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { SeedPhraseIcon } from 'src/Authentication/components/UniversalLogin/optionIcons';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { leftToRight } from 'src/shared/ui/leftToRight';

const messages = {
  recoveryMethod: {
    id: 'Dashboard.components.Security.RecoveryMethodCard.recoveryMethod',
    defaultMessage: 'Recovery method:',
  },
  secretPhrase: {
    id: 'Dashboard.components.Security.RecoveryMethodCard.secretPhrase',
    defaultMessage: 'Secret phrase',
  },
  emailCaption: {
    id: 'Dashboard.components.Security.RecoveryMethodCard.emailCaption',
    defaultMessage: 'Original activation email was sent to:',
  },
};

/** The words of a phrase; without them, where the original ones were sent. */
export function RecoveryMethodCard({ seedPhrase }: { seedPhrase: string }) {
  // Without an account this is undefined, and the caption then stands above an empty line.
  const email = useAccount()?.email;
  // The border fills the card absolutely and comes first, so the header and body are drawn over
  // it. The empty phrase has to be told apart before splitting, since splitting an empty string
  // gives one empty word and would draw a lone chip numbered 1. Words are parted at single spaces:
  // "one two" becomes "1. one" and "2. two". The index serves as the key because a word may occur
  // twice in a phrase.
  return (
    <LinearGradient colors={[Colors.white10, Colors.white5]} style={styles.card}>
      <GradientBorderedView
        colors={[Colors.white30, Colors.white5]}
        startPoint={{ x: 0.5, y: 0 }}
        endPoint={{ x: 0.5, y: 1 }}
        borderRadius={16}
        style={styles.border}
      />
      <View style={styles.header}>
        <TextStyles.Footnote style={[styles.faint, styles.label]}>
          <FormattedMessage {...messages.recoveryMethod} />
        </TextStyles.Footnote>
        <SeedPhraseIcon opacity={1} />
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.secretPhrase} />
        </TextStyles.CalloutM>
      </View>
      {seedPhrase ? (
        <View style={[styles.body, styles.words, leftToRight]}>
          {seedPhrase.split(' ').map((word, index) => (
            <TextStyles.BodyS key={index} style={styles.chip}>
              <Text style={styles.faint}>{`${index + 1}. `}</Text>
              <Text style={TextStyles.BoldFont}>{word}</Text>
            </TextStyles.BodyS>
          ))}
        </View>
      ) : (
        <View style={styles.body}>
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage {...messages.emailCaption} />
          </TextStyles.Footnote>
          <TextStyles.CalloutL>{email}</TextStyles.CalloutL>
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The order of the words is part of the phrase, so the chips wrap in reading order, and
 * writingDirection keeps each number in front of its word in right-to-left locales too.
 */
const styles = StyleSheet.create({
  card: { padding: rem(6), borderRadius: rem(16) },
  border: { ...StyleSheet.absoluteFill, borderWidth: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    padding: rem(10),
    paddingBottom: rem(14),
  },
  label: { flex: 1 },
  faint: { color: Colors.white60 },
  body: { gap: rem(8), padding: rem(12), borderRadius: rem(12), backgroundColor: Colors.darkPurple60 },
  words: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    paddingHorizontal: rem(10),
    paddingVertical: rem(6),
    borderRadius: rem(10),
    backgroundColor: Colors.white10,
    writingDirection: 'ltr',
  },
});
