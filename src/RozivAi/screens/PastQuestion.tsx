/*
 * Shows the text of an earlier question and offers the sheet for asking another. The text comes
 * with the route, so nothing is loaded and there is no waiting or error state.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { InputBottomSheet } from '../components/InputBottomSheet';
import { PastQuestionCard } from '../components/PastAnswer/PastQuestionCard';
import { useAsk } from '../hooks/useAsk';

const messages = {
  title: { id: 'RozivAi.screens.PastQuestion.title', defaultMessage: 'Past question' },
  placeholder: { id: 'RozivAi.screens.PastQuestion.placeholder', defaultMessage: 'Have another idea?' },
};

export function PastQuestion({ route }: ScreenProps<'PastQuestion'>) {
  const { formatMessage } = useIntl();
  const { goBack } = useAppNavigation();
  // A submitted text is treated as a new question: `ask` renews the payment id and opens the
  // submit screen, and the past question stays as it was.
  const ask = useAsk();
  return (
    <View style={styles.screen}>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <PastQuestionCard text={route.params.text} style={styles.question} />
      <View style={styles.underSheet} />
      <InputBottomSheet
        snapPoint={rem(120)}
        placeholder={formatMessage(messages.placeholder)}
        onSubmitQuestion={ask}
      />
    </View>
  );
}

/**
 * `underSheet` is as high as the sheet's snap point, so change both together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  question: { margin: rem(16) },
  underSheet: { height: rem(120) },
});
