import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Fragment, useCallback, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { general } from 'src/shared/testIds/general';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { claimAllEvent } from '../../events';
import { useClaimAllMetaTransaction } from '../../hooks/useClaimAllMetaTransaction';
import { useFixedClaimTotal } from '../../hooks/useClaimAmounts';
import { useClaimTotalReading } from '../../hooks/useClaimTotalReading';
import { useKept } from '../../hooks/useKept';
import { useReveal } from '../../hooks/useReveal';
import { useUpdateBalanceOnClose } from '../../hooks/useUpdateBalanceOnClose';
import { getIsClaimAllLoading, getIsClaimAllSuccess } from '../../store/claimAllSelectors';
import { trackWithTotal } from '../../store/claimSteps';
import { getAreAmountsKnown } from '../../store/knownSources';
import { useAllowClaimWithNoRavovozod } from '../../flags';
import type { SourceCardProps } from './ClaimCards/ClaimCardConfig';
import { ClaimCards } from './ClaimCards/ClaimCards';
import { Earnings } from './Earnings';
import { NothingToClaim } from './NothingToClaim';
import { StartEarning } from './StartEarning';
import { Success } from './Success';

const messages = {
  title: { id: 'ClaimAll.components.BottomSheet.Content.title', defaultMessage: 'Claim all' },
  titleSuccess: {
    id: 'ClaimAll.components.BottomSheet.Content.titleSuccess',
    defaultMessage: 'Earnings claimed!',
  },
};

export function BottomSheetContent() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const isLoading = useAppSelector(getIsClaimAllLoading);
  const isSuccess = useAppSelector(getIsClaimAllSuccess);
  const areAmountsKnown = useKept(useAppSelector(getAreAmountsKnown), isLoading);
  useUpdateBalanceOnClose();

  const close = useCallback(() => {
    dispatch(trackWithTotal(claimAllEvent.BOTTOM_SHEET_CLOSE_CLICKED));
    goBack();
  }, [dispatch, goBack]);

  return (
    <BottomSheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.sheet, { paddingBottom: bottom + rem(16) }]}
    >
      <NavigationBar
        ignoreSafeArea
        size={NavigationBarSize.SMALL}
        testID={general.navigationBarTitle}
        title={<FormattedMessage {...(isSuccess ? messages.titleSuccess : messages.title)} />}
        rightButtonType={isSuccess || isLoading ? undefined : RightButtonType.CLOSE}
        onRightButtonPress={close}
      />
      {isSuccess ? (
        <Success onClose={close} />
      ) : (
        <Offer {...{ areAmountsKnown, isLoading }} onClose={close} />
      )}
    </BottomSheetScrollView>
  );
}

interface OfferProps extends SourceCardProps {
  /** Without them, the relayer's word that there is nothing to claim is none. */
  areAmountsKnown: boolean;
}

/** What there is to claim, and the swipe that claims it. */
function Offer({ areAmountsKnown, isLoading, onClose }: OfferProps) {
  const { total } = useFixedClaimTotal();
  const isAllowedWithoutApp = useAllowClaimWithNoRavovozod();
  /** Absent before the relayer has answered. */
  const [hasClaimableEntities, onQuoteLoaded] = useState<boolean>();
  const { focusedCard, updateClaimingResults } = useReveal();
  const { render } = useClaimAllMetaTransaction({ onQuoteLoaded, updateClaimingResults });
  const isQuoteLoading = hasClaimableEntities === undefined && !isLoading;
  const isEmpty = hasClaimableEntities === false;
  const reading = useClaimTotalReading();

  // The relayer goes by the amounts that it is told. Once they are known it is asked anew, unless there is a quote: the fee
  // widget renews that itself, and may be about to pay it.
  const [wereAmountsKnown, setWereAmountsKnown] = useState(areAmountsKnown);
  const [attempt, setAttempt] = useState(0);
  if (wereAmountsKnown !== areAmountsKnown) {
    setWereAmountsKnown(areAmountsKnown);
    if (areAmountsKnown && !hasClaimableEntities) {
      onQuoteLoaded(undefined);
      setAttempt(attempt + 1);
    }
  }

  return (
    <>
      {isQuoteLoading ? (
        <Loading style={styles.loader} />
      ) : isEmpty && !areAmountsKnown ? (
        <UnreadPage reading={reading} style={styles.loader} />
      ) : (
        <>
          {isEmpty && isAllowedWithoutApp ? (
            <StartEarning />
          ) : (
            <Earnings isSuccess={false} rozivAmount={total} />
          )}
          <ClaimCards {...{ focusedCard, isLoading, onClose }} />
        </>
      )}
      {/* One place for the fee widget, before its quote and with it: mounted anew it would ask for another. */}
      <View style={styles.bottom}>
        {isEmpty ? (
          areAmountsKnown && !isAllowedWithoutApp && <NothingToClaim />
        ) : (
          <Fragment key={attempt}>{render()}</Fragment>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 1, gap: rem(16), paddingTop: rem(16) },
  loader: { flexGrow: 1 },
  bottom: { marginTop: 'auto', marginHorizontal: rem(16) },
});
