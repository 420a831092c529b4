/*
 * Shows an error popup on demand, through a handle with show and close. A call to show settles the
 * wording, tracks it, stores the complaint and presents the popup, whose body is
 * ConfirmationPopup. When the popup closes, leave decides between the complaint's own callback and
 * the general onClose, by a flag that the button sets.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { nftEvent } from '../events';
import { ConfirmationPopup, type PopupButton } from './ConfirmationPopup';

const messages = {
  defaultErrorTitle: {
    id: 'Nft.components.ErrorPopup.defaultErrorTitle',
    defaultMessage: 'Something went wrong',
  },
  defaultErrorButtonText: {
    id: 'Nft.components.ErrorPopup.defaultErrorButtonText',
    defaultMessage: 'Try again',
  },
  unknownTitle: { id: 'Nft.components.ErrorPopup.unknownTitle', defaultMessage: 'Not confirmed yet' },
  unknownSubtitle: {
    id: 'Nft.components.ErrorPopup.unknownSubtitle',
    defaultMessage: 'We can’t tell yet whether this went through. Check again: you won’t pay twice.',
  },
  unknownButtonText: { id: 'Nft.components.ErrorPopup.unknownButtonText', defaultMessage: 'Check again' },
};

/**
 * Replaces the caller's wording as a whole, so that no "failed" title ends up beside a "check
 * again" button.
 */
const UNKNOWN = {
  title: messages.unknownTitle,
  subtitle: messages.unknownSubtitle,
  buttonText: messages.unknownButtonText,
};

interface Complaint {
  /** The error of a change that must not be made twice: it isn't called failed while nobody can tell how it ended. */
  error?: unknown;
  /**
   * A missing title or button text falls back to the default message, whereas a missing subtitle
   * is left out.
   */
  title?: MessageDescriptor;
  /**
   * The values travel with the descriptor, so spreading it into FormattedMessage fills in the
   * numbers.
   */
  subtitle?: MessageDescriptor & { values?: Record<string, number> };
  buttonText?: MessageDescriptor;
  /** Called once the popup is gone. */
  onButtonPress?: () => void;
  /** Drawn in place of the plain button. */
  buttonComponent?: PopupButton;
}

export interface ErrorPopupHandle {
  show(complaint?: Complaint): void;
  close(): void;
}

interface Props {
  swipeToClose?: boolean;
  tapBackgroundToClose?: boolean;
  /** Closed without its button. */
  onClose?: () => void;
  ref?: Ref<ErrorPopupHandle>;
}

/** Says what has gone wrong in the game, and offers a way on. */
export function ErrorPopup({ swipeToClose, tapBackgroundToClose = true, onClose, ref }: Props) {
  const { formatMessage } = useIntl();
  const presenter = useRef<PopupHandle>(null);
  // A ref and not state: the press and the closing follow at once, and leave has to see the new
  // value without waiting for a render.
  const isPressed = useRef(false);
  const [complaint, setComplaint] = useState<Complaint>({});
  const { title = messages.defaultErrorTitle, subtitle, buttonComponent } = complaint;
  const { buttonText = messages.defaultErrorButtonText } = complaint;

  useImperativeHandle(ref, () => ({
    show(given = {}) {
      // The spread order matters. An unknown outcome overrides the title, subtitle and button
      // text, but keeps the given onButtonPress and buttonComponent.
      const next: Complaint = isUnknownOutcome(given.error) ? { ...given, ...UNKNOWN } : given;
      analytics.trackEvent(nftEvent.NFT_BATTLE_ERROR, {
        title: next.title ? formatMessage(next.title) : '',
        subtitle: next.subtitle ? formatMessage(next.subtitle, next.subtitle.values) : '',
      });
      // Replaces the last complaint entirely. A show() without arguments stores {}, so no old text
      // or callback lingers.
      setComplaint(next);
      presenter.current?.present();
    },
    close: () => presenter.current?.close(),
  }));

  // The flag is cleared before the callback runs. Otherwise the next popup, if swiped away, would
  // count as pressed and skip onClose.
  const leave = () => {
    const act = isPressed.current ? complaint.onButtonPress : onClose;
    isPressed.current = false;
    act?.();
  };

  return (
    <PopupPresenter
      ref={presenter}
      component={ConfirmationPopup}
      forwardProps={{
        title: <FormattedMessage {...title} />,
        subtitle: subtitle && <FormattedMessage {...subtitle} />,
        buttonText: <FormattedMessage {...buttonText} />,
        buttonComponent,
        onButtonPress: () => void (isPressed.current = true),
      }}
      swipeToClose={swipeToClose}
      tapBackgroundToClose={tapBackgroundToClose}
      onClose={leave}
    />
  );
}
