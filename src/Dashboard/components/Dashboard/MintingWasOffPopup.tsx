/*
 * Tells a returning user for which dates nothing was minted and has them acknowledge it on the way
 * to the detailed balance. The button dispatches the acknowledgement but doesn't close the popup
 * itself. An effect does that once the `mintingPause` prop is gone and the request is over, so the
 * parent must pass the current pause and let it become undefined. The dates are drawn from a copy
 * taken at mount and so outlast the prop.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/roziv_minting_off_bg.webp';
import logo from 'assets/images/home/roziv_minting_off_logo.webp';
import { useFrameSize } from 'platform/frame';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import type { MintingPause } from 'src/shared/api/appApi';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { setMintingPausesAcknowledge } from 'src/shared/store/account/setMintingPausesAcknowledge';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { withMinExecutionTime } from 'src/utils/withMinExecutionTime';
import { usePausePopupEvents } from '../../hooks/usePausePopupEvents';
import { CardPicture } from './HomeCard';
import { getPauseDates } from './getPauseDates';

const messages = {
  heading: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.heading',
    defaultMessage: 'We lost you!',
  },
  body: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.body',
    defaultMessage: 'You were away for over 60 days,{br}and so haven’t minted ROZIV from',
  },
  datesPeriod: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.datesPeriod',
    defaultMessage: '{ dateFrom } to { dateTo }',
  },
  datesOneDay: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.datesOneDay',
    defaultMessage: '{ date }',
  },
  footnote: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.footnote',
    defaultMessage:
      'Make sure you open the Roziv Wallet at least once a month! To find out more see your Detailed Balance',
  },
  button: {
    id: 'Dashboard.components.Dashboard.MintingWasOffPopup.button',
    defaultMessage: 'Go to Detailed Balance',
  },
};

/**
 * In milliseconds. Without a lower limit, a quick reply would make the spinner flash up and
 * vanish.
 */
const LEAST_LOADING_TIME = 1000;

interface Props extends PopupBodyProps {
  mintingPause?: MintingPause;
  /** The popup has closed itself, since the pause is acknowledged. */
  onOpenDetailedBalance: () => void;
}

export function MintingWasOffPopup({ mintingPause, onOpenDetailedBalance, close }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { height } = useFrameSize();
  const dismiss = usePausePopupEvents(mintingPause, close);
  // True from the press until the acknowledgement and its minimum time are both over. It holds the
  // popup open if the pause disappears from the props before that.
  const [isAcknowledging, setAcknowledging] = useState(false);
  // The popup leaves with the dates that it came with.
  const [pause] = useState(mintingPause);

  // An effect event sees the latest callbacks without being a dependency of the effect. New
  // callback identities from the parent therefore can't set off a second departure. The detailed
  // balance is opened before the popup closes.
  const leave = useEffectEvent(() => {
    onOpenDetailedBalance();
    close();
  });
  // Both conditions are needed. A pause that vanishes after 200 ms leaves the popup waiting for
  // the flag, and a finished request whose pause is still present leaves it open.
  useEffect(() => {
    if (!mintingPause && !isAcknowledging) leave();
  }, [isAcknowledging, mintingPause]);

  // The copy is never set again, so this depends only on whether there was a pause at mount. It
  // stands after the hooks to keep their order the same on each render.
  if (!pause) return null;

  const acknowledge = async () => {
    analytics.trackEvent(dashboardEvent.NOT_MINTING_POPUP_CLICKED, { id: pause.id });
    // Must come before the dispatch: the pause could otherwise vanish while the flag is still
    // false, and the effect would leave at once.
    setAcknowledging(true);
    await withMinExecutionTime(
      () => dispatch(setMintingPausesAcknowledge({ id: pause.id })),
      LEAST_LOADING_TIME,
    );
    // Lets the effect run again. With the pause gone the popup leaves; with the pause still there
    // the button returns and can be pressed again.
    setAcknowledging(false);
  };

  const { isOneDay, values } = getPauseDates(pause);
  // The spinner also shows when the pause is gone but the popup has not yet closed, so the button
  // doesn't reappear for a moment on the way out. The card is capped at the frame's height, which
  // is what makes the logo shrink.
  return (
    <PopupCard onClose={dismiss} style={{ maxHeight: height }}>
      <CardPicture source={background} />
      <FastImage source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
      <View style={styles.box}>
        <TextStyles.TitleM role="heading" style={styles.centred}>
          {formatMessage(messages.heading)}
        </TextStyles.TitleM>
        <TextStyles.BodyS style={[styles.centred, styles.faint]}>
          {formatMessage(messages.body)}
        </TextStyles.BodyS>
        <TextStyles.CalloutL style={styles.centred}>
          {formatMessage(isOneDay ? messages.datesOneDay : messages.datesPeriod, values)}
        </TextStyles.CalloutL>
      </View>
      <TextStyles.Footnote style={[styles.centred, styles.faint, styles.footnote]}>
        {formatMessage(messages.footnote)}
      </TextStyles.Footnote>
      <View style={styles.action}>
        {isAcknowledging || !mintingPause ? (
          <Loading size={32} />
        ) : (
          <Button color={ButtonColor.WHITE} onPress={acknowledge}>
            {formatMessage(messages.button)}
          </Button>
        )}
      </View>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  /** On a small phone the logo makes way for the texts. */
  logo: { flexShrink: 1, alignSelf: 'center', width: rem(267), height: rem(277) },
  box: {
    gap: rem(6),
    marginHorizontal: rem(16),
    paddingVertical: rem(16),
    paddingHorizontal: rem(12),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white60 },
  footnote: { marginHorizontal: rem(24), marginTop: rem(16) },
  action: { justifyContent: 'center', height: rem(48), margin: rem(16) },
});
