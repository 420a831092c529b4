/*
 * The place where a question begins: a greeting and sample questions scroll behind a sheet with
 * the input. A tapped sample and a typed text take the same way, through `ask`, to the submit
 * screen. Nothing is paid here.
 */
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { HistoryNavbarButton } from 'src/shared/ui/HistoryNavbarButton/HistoryNavbarButton';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { GradientTitle } from '../components/GradientTitle';
import { InputBottomSheet } from '../components/InputBottomSheet';
import { SampleQuestionCards } from '../components/QuestionInput/SampleQuestionCards';
import { RozivAiEvent } from '../events';
import { useAsk } from '../hooks/useAsk';
import { useGreeting } from '../hooks/useGreeting';

const messages = {
  placeholder: { id: 'RozivAi.screens.QuestionInput.placeholder', defaultMessage: 'Ask anything here' },
};

/**
 * Must stand above the styles, which read it as soon as the module loads; a constant defined after
 * them would throw there.
 */
const SHEET_HEIGHT = rem(160);

export function QuestionInput() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useAppNavigation();
  const ask = useAsk();
  // Worked out anew on each render, but no timer is set, so a screen left open past noon keeps its
  // greeting until something redraws it.
  const greeting = useGreeting();

  const openHistory = () => {
    analytics.trackEvent(RozivAiEvent.HISTORY_BUTTON_CLICKED);
    navigate('RozivAiNavigator', { screen: 'History' });
  };

  return (
    <View style={styles.screen}>
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        rightButton={<HistoryNavbarButton />}
        onRightButtonPress={openHistory}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <GradientTitle title={greeting} style={styles.title} />
        <SampleQuestionCards onCardPress={ask} />
      </ScrollView>
      <InputBottomSheet
        snapPoint={SHEET_HEIGHT}
        placeholder={formatMessage(messages.placeholder)}
        onSubmitQuestion={ask}
      />
    </View>
  );
}

/**
 * The bottom padding is the sheet's height plus a gap, so the last sample can be scrolled clear of
 * the sheet.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(24), paddingTop: rem(32), paddingBottom: SHEET_HEIGHT + rem(16) },
  title: { marginHorizontal: rem(16) },
});
