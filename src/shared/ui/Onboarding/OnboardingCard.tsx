import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  Colors,
  rem,
  TextStyles,
} from 'src/shared/design';
import { BlurView } from '../BlurView';
import { chunk } from '../chunk';

const messages = {
  index: {
    id: 'shared.ui.Onboarding.OnboardingCard.index',
    defaultMessage: '<Bold>{index}</Bold> of {total}',
  },
  skip: { id: 'shared.ui.Onboarding.OnboardingCard.skip', defaultMessage: 'Skip' },
  next: { id: 'shared.ui.Onboarding.OnboardingCard.next', defaultMessage: 'Next' },
};

interface Props {
  /** From 0. */
  index: number;
  total: number;
  title: ReactNode;
  heading: string;
  body: string;
  cta: string;
  onSkip: () => void;
  onNext: () => void;
}

const Bold = chunk(TextStyles.CalloutS);

export function OnboardingCard({ index, total, title, heading, body, cta, onSkip, onNext }: Props) {
  const isLast = index === total - 1;
  return (
    <View style={styles.card}>
      <BlurView
        blurAmount={16}
        reducedTransparencyFallbackColor={Colors.darkPurple}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={[Colors.white10, Colors.white5]} style={styles.content}>
        <View style={styles.row}>
          <TextStyles.CalloutS style={styles.title}>{title}</TextStyles.CalloutS>
          <TextStyles.Footnote style={styles.dim}>
            <FormattedMessage {...messages.index} values={{ index: index + 1, total, Bold }} />
          </TextStyles.Footnote>
        </View>
        <View aria-live="polite" style={styles.texts}>
          <TextStyles.TitleS role="heading">{heading}</TextStyles.TitleS>
          <TextStyles.BodyS style={styles.dim}>{body}</TextStyles.BodyS>
        </View>
        <View style={[styles.row, styles.buttons]}>
          {!isLast && (
            <TouchableOpacity role="button" onPress={onSkip} style={touchReach(14)}>
              <TextStyles.CalloutM style={styles.dim}>
                <FormattedMessage {...messages.skip} />
              </TextStyles.CalloutM>
            </TouchableOpacity>
          )}
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.SEMIWHITE}
            borderRadius={ButtonBorderRadius.ROUNDED_12}
            onPress={onNext}
            style={styles.next}
          >
            {isLast ? cta : <FormattedMessage {...messages.next} />}
          </Button>
        </View>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: rem(16),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.white10,
    boxShadow: '0 8px 32px rgba(5, 1, 15, 0.6)',
  },
  content: { padding: rem(16), gap: rem(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(8) },
  title: { flexShrink: 1 },
  texts: { gap: rem(4) },
  dim: { color: Colors.white80 },
  buttons: { marginTop: rem(8) },
  next: { marginStart: 'auto' },
});
