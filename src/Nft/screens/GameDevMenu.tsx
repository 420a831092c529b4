/*
 * Draws a form over the game's config, in which an edit goes straight to the store as an action,
 * with no save step. The config comes back through useGameConfig, so a switch shows its new state
 * at once, while a number field keeps its own text once it is on screen. The override switch opens
 * the number fields, apart from the show duration, which is open regardless. The buttons at the
 * end leave the menu: two of them write a finished run, one sends the game back to idle, and one
 * just goes back.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, ButtonColor, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { Checkbox } from 'src/shared/ui/Checkbox';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { useGameConfig } from '../hooks/useGameplay';
import { useSelectedLegs } from '../hooks/useLegs';
import { nftGameActions } from '../store/nftGameSlice';
import { GameStatus } from '../store/run';

/**
 * Fits an action creator that takes one number, so figure can dispatch the result without knowing
 * which setting it changes.
 */
type Setter = (value: number) => { type: string };

/**
 * Turns NaN and the infinities into 0, so a cleared field or a lone minus sign puts 0 in the store
 * and not NaN.
 */
const orNone = (parsed: number) => (Number.isFinite(parsed) ? parsed : 0);
const parseFloatSafe = (text: string) => orNone(parseFloat(text));
/**
 * Parsing stops at the first character that is not a digit: "1.9" gives 1 and "12ms" gives 12.
 */
const parseIntSafe = (text: string) => orNone(parseInt(text, 10));

/** Tunes the runs of the Hero game, for its developers: its texts are not translated. */
export function GameDevMenu() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const config = useGameConfig();
  // With no legs selected the boost is 0, and a win then scores 0 however many steps the config
  // has.
  const { step_boost = 0 } = useSelectedLegs() ?? {};

  // Returns the press handler, so calling it during render dispatches nothing yet. A win counts
  // each configured step as a perfect tap: 50 steps with a boost of 2 give 50 taps and a score of
  // 100. A loss has 0 taps, score and accuracy, yet its progress is also 1, because the run is
  // over either way.
  const finish = (isWon: boolean) => () => {
    const taps = isWon ? config.steps : 0;
    const score = step_boost * taps;
    dispatch(
      nftGameActions.setGameResult({
        score,
        scoreGood: 0,
        scorePerfect: score,
        tapsGood: 0,
        tapsPerfect: taps,
        tapsMiss: 0,
        progress: 1,
        accuracy: isWon ? 100 : 0,
      }),
    );
    // Comes after the result, so that whatever reacts to the finished status already finds the
    // score in the store.
    dispatch(nftGameActions.setGameStatus(GameStatus.FINISHED));
    goBack();
  };
  const restart = () => {
    // Hands over the current values in a new object, edits made here included, before the status
    // turns idle.
    dispatch(nftGameActions.setConfig({ ...config }));
    dispatch(nftGameActions.setGameStatus(GameStatus.IDLE));
    goBack();
  };

  // A plain function and not a component: it is made anew on each render, and as a component type
  // it would remount its field on each keystroke, losing the focus and the typed text. Options
  // left out fall back to whole numbers and to being open only under the override.
  const figure = (
    label: string,
    value: number | string | undefined,
    set: Setter,
    { parse = parseIntSafe, isOpen = config.override } = {},
  ) => (
    <FigureRow
      label={label}
      value={String(value ?? 0)}
      isOpen={isOpen}
      onChange={(text) => dispatch(set(parse(text)))}
    />
  );
  // Names the parser alone, so the fields that use it still follow the override.
  const decimal = { parse: parseFloatSafe };
  // These defaults only affect what is shown and are not written to the store. The empty string
  // survives the ?? in figure, so an unset hits duration shows an empty field and not 0. The
  // multiplier has no default and must be a number, as toFixed is called on it; its rounding to
  // one decimal touches the display, not the stored value.
  const { tappableAreaMultiplier, simultaneousHitsDuration = '', showDuration = 200 } = config;
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        <SwitchRow
          label="Debug UI"
          value={config.debugUi ?? false}
          onChange={(isOn) => dispatch(nftGameActions.setDebugUi(isOn))}
        />
        <SwitchRow
          label="Override remote config"
          value={config.override}
          onChange={(isOn) => dispatch(nftGameActions.setOverride(isOn))}
        />
        {figure('Min offset * step height * 0.5', config.minOffset, nftGameActions.setMinOffset, decimal)}
        {figure('Max offset * step height * 0.5', config.maxOffset, nftGameActions.setMaxOffset, decimal)}
        {figure('Start duration', config.duration, nftGameActions.setDuration)}
        {figure('Final duration (0 to disable)', config.finalDuration, nftGameActions.setFinalDuration)}
        {figure('Steps', config.steps, nftGameActions.setSteps)}
        {figure('Double percent', config.doublePercent, nftGameActions.setDoublePercent)}
        {figure('Perfect percent', config.perfectPercent, nftGameActions.setPerfectPercent)}
        {figure('Good percent', config.goodPercent, nftGameActions.setGoodPercent)}
        {figure(
          'Tappable area * step height',
          tappableAreaMultiplier.toFixed(1),
          nftGameActions.setTappableAreaMultiplier,
          decimal,
        )}
        {figure('Fadeout duration', config.fadeoutDuration, nftGameActions.setFadeoutDuration)}
        {figure(
          'Simultaneous hits duration',
          simultaneousHitsDuration,
          nftGameActions.setSimultaneousHitsDuration,
        )}
        {figure('x2 steps count', config.x2_score_tiles_amount, nftGameActions.setX2StepsCountDuration)}
        {figure('x3 steps count', config.x3_score_tiles_amount, nftGameActions.setX3StepsCountDuration)}
        {figure('x5 steps count', config.x5_score_tiles_amount, nftGameActions.setX5StepsCountDuration)}
        {figure('Show duration', showDuration, nftGameActions.setShowDuration, { isOpen: true })}
        <View style={styles.buttons}>
          <ActionButton onPress={finish(true)}>Win</ActionButton>
          <ActionButton onPress={finish(false)}>Lose</ActionButton>
        </View>
        <View style={styles.buttons}>
          <ActionButton type={ButtonType.PRIMARY} onPress={restart}>
            Restart game
          </ActionButton>
          <ActionButton onPress={goBack}>Continue</ActionButton>
        </View>
      </ScrollView>
      <KeyboardAvoidingView />
    </SafeAreaView>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <TextStyles.BodyL style={styles.label}>{label}</TextStyles.BodyL>
    {children}
  </View>
);

interface SwitchProps {
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * Keeps no state of its own: the mark moves when the store's value comes back through the props.
 */
const SwitchRow = ({ label, value, onChange }: SwitchProps) => (
  <Row label={label}>
    <Checkbox accessibilityLabel={label} value={value} onValueChange={onChange} />
  </Row>
);

interface FigureProps {
  label: string;
  /** Only the first one shows: what is typed stays as it was typed. */
  value: string;
  isOpen: boolean;
  onChange: (text: string) => void;
}

function FigureRow({ label, value, isOpen, onChange }: FigureProps) {
  // Were the field bound to the parsed number, "1." would turn back into "1" before the next digit
  // could be typed. The cost is that a later change of the value from elsewhere does not show
  // until the row is mounted again.
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  // A closed row is blocked twice, by editable for the input and by pointerEvents for touches, and
  // the veil is drawn last so that it dims the label as well as the number.
  return (
    <View aria-disabled={!isOpen} style={!isOpen && styles.closed}>
      <Row label={label}>
        <TextInput
          aria-label={label}
          value={text}
          onChangeText={change}
          editable={isOpen}
          inputMode="decimal"
          returnKeyType="go"
          enablesReturnKeyAutomatically
          contextMenuHidden
          allowFontScaling={false}
          selectionColor="#b394df"
          style={styles.field}
        />
      </Row>
      {!isOpen && <View style={styles.veil} />}
    </View>
  );
}

interface ActionProps {
  type?: ButtonType;
  onPress: () => void;
  children: string;
}

const ActionButton = ({ type = ButtonType.SECONDARY, ...props }: ActionProps) => (
  <Button type={type} color={ButtonColor.WHITE} style={styles.button} {...props} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.darkPurple },
  rows: { gap: rem(8), padding: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16), minHeight: rem(44) },
  label: { flex: 1, color: Colors.white },
  closed: { pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple60 },
  field: { width: rem(80), height: rem(44), color: Colors.white, textAlign: 'right' },
  buttons: { flexDirection: 'row', gap: rem(16) },
  button: { flex: 1 },
});
