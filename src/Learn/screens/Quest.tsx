import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { readTokenRewards } from 'src/ClaimAll/store/tokenRewardsApi';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { useIsMounted } from 'src/shared/hooks/useIsMounted';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { isSameId, type Id } from 'src/utils/ids';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { Action } from '../components/Quest/Action';
import { Popup as HintPopup } from '../components/Quest/Hint/Popup';
import { ModalStatus } from '../components/Quest/ModalStatus';
import { QuestView } from '../components/Quest/View';
import { learnEvent } from '../events';
import { acceptQuest, getQuest, getQuestHints } from '../store/learnRequests';
import {
  getIsLoadedHints,
  getSelectedQuestContainer,
  getSelectedQuestContainerHints,
} from '../store/learnSelectors';
import { learnActions } from '../store/learnSlice';
import { isQuestCompleted, isQuestHintsUsed } from '../store/questRules';

const messages = {
  startedHeader: { id: 'Learn.screens.Quest.startedHeader', defaultMessage: 'Quest started' },
  startedDesc: {
    id: 'Learn.screens.Quest.startedDesc',
    defaultMessage: 'Finish the quest before the timers runs out',
  },
  unknownHeader: { id: 'Learn.screens.Quest.unknownHeader', defaultMessage: 'Not confirmed yet' },
  unknownDesc: {
    id: 'Learn.screens.Quest.unknownDesc',
    defaultMessage: 'We can’t tell yet whether the quest has started. Try again in a moment.',
  },
  hintsUsed: {
    id: 'Learn.screens.Quest.hintsUsed',
    defaultMessage: 'You used the hints. Your earning have been updated',
  },
};

const LEAST_TIME = 1000;
const STATUS_TIME = 3000;

type Work = 'loading' | 'starting' | 'checking';

/** A link to another quest begins anew. */
export const Quest = ({ route: { params } }: ScreenProps<'Quest'>) => <Content key={params.id} {...params} />;

function Content({ id }: { id: Id }) {
  const intl = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const selected = useAppSelector(getSelectedQuestContainer);
  const container = isSameId(selected?.quest.id, id) ? selected : undefined;
  const isOpen = useIsMounted();
  const hints = useAppSelector(getSelectedQuestContainerHints);
  const haveHintsArrived = useAppSelector(getIsLoadedHints);
  const [work, setWork] = useState<Work>();
  const [areHintsLoading, setHintsLoading] = useState(false);
  const current = useRef<Work>(undefined);
  const status = useRef<SheetHandle>(null);
  const hintPopup = useRef<PopupHandle>(null);

  /** Does one thing at a time, whatever is tapped meanwhile. */
  const run = async (kind: Work, task: () => Promise<void>) => {
    if (current.current) return;
    setWork((current.current = kind));
    await task();
    setWork((current.current = undefined));
  };

  const read = (kind: Work, onRead?: () => void) =>
    run(kind, async () => {
      try {
        const { data } = await withMinExecutionTime(() => dispatch(getQuest({ id })).unwrap(), LEAST_TIME);
        // The quest's reward waits to be claimed.
        if (isQuestCompleted(data)) void dispatch(readTokenRewards());
        if (isOpen.current) onRead?.();
      } catch {
        if (isOpen.current) goBack();
      }
    });

  const load = () => void read('loading');

  const check = () =>
    void read('checking', () => {
      status.current?.present();
      setTimeout(() => status.current?.close(), STATUS_TIME);
    });

  const start = () =>
    void run('starting', async () => {
      try {
        await dispatch(acceptQuest({ id })).unwrap();
        const [title, text] = [messages.startedHeader, messages.startedDesc].map((one) =>
          intl.formatMessage(one),
        );
        toast.show(ToastFabric.animoji(AnimatedEmojiType.COOL, title, text));
      } catch (error) {
        toast.show(
          isUnknownOutcome(error)
            ? ToastFabric.warning(
                intl.formatMessage(messages.unknownHeader),
                intl.formatMessage(messages.unknownDesc),
              )
            : ToastFabric.error(getErrorMessage(error, intl)),
        );
      }
    });

  const showHints = async () => {
    if (isQuestHintsUsed(container) && !hints) {
      setHintsLoading(true);
      await dispatch(getQuestHints({ id }));
      setHintsLoading(false);
    }
    hintPopup.current?.present();
  };

  const tellHintsUsed = () => {
    if (!haveHintsArrived) return;
    toast.show(ToastFabric.success(intl.formatMessage(messages.hintsUsed)));
    dispatch(learnActions.setIsLoadedHints(false));
  };

  useMount(load);
  useFocusEffect(useCallback(() => analytics.trackEvent(learnEvent.VIEWED), []));

  return (
    <View style={styles.screen}>
      {container ? (
        <>
          <QuestView hintsLoading={areHintsLoading} onPressHint={showHints} onExpired={load} />
          <Action
            container={container}
            isLoading={work !== undefined}
            onStart={start}
            onCheckProgress={check}
          />
        </>
      ) : (
        <Loading style={styles.loading} />
      )}
      <LinearGradient
        colors={['rgba(25, 3, 58, 1)', 'rgba(70, 11, 76, 0)']}
        style={[styles.band, { height: top + NAV_BAR_HEIGHT + rem(12) }]}
      />
      <View style={styles.bar}>
        <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={goBack} />
      </View>
      <ModalStatus ref={status} />
      <PopupPresenter ref={hintPopup} component={HintPopup} tapBackgroundToClose onClose={tellHintsUsed} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.darkPurple },
  loading: { flex: 1 },
  band: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
  bar: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
});
