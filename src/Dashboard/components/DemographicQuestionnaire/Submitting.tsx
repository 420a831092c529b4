/*
 * Maps the stages of sending the questionnaire to the texts of a DaoVotingBottomSheet. The caller
 * owns the state and passes it in; this component hands it on unchanged together with the loading,
 * error and success texts, and the sheet picks what to show. Closing is reported back through
 * onClose, so the sheet goes away only as the caller's state allows.
 */
import { FormattedMessage } from 'react-intl';
import { DaoVotingBottomSheet } from '../DaoVotingBottomSheet';
import type { DaoVotingBottomSheetState } from '../DaoVotingBottomSheet/state';
import { DEMOGRAPHIC_DATA_REWARD } from '../Topic/ActionBottomDrawer/BottomDrawer';

/**
 * The success title formats the same DEMOGRAPHIC_DATA_REWARD constant as the submit button, so the
 * amount promised and the amount confirmed agree.
 */
const messages = {
  loadingTitle: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.loadingTitle',
    defaultMessage: 'Submitting',
  },
  loadingHeading: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.loadingHeading',
    defaultMessage: 'Roziv Wallet Crowdsource',
  },
  errorTitle: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.errorTitle',
    defaultMessage: 'Submitting failed',
  },
  errorHeading: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.errorHeading',
    defaultMessage: 'Something went wrong. Try again later',
  },
  errorButtonText: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.errorButtonText',
    defaultMessage: 'Close',
  },
  successTitle: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.successTitle',
    defaultMessage: 'You will receive {roziv}{amount, number}',
  },
  successHeading: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.successHeading',
    defaultMessage: 'Thank you for helping us!',
  },
  successCloseButtonText: {
    id: 'Dashboard.components.DemographicQuestionnaire.Submitting.successCloseButtonText',
    defaultMessage: 'Continue',
  },
};

/**
 * Exported on its own so that other code can name the failure with the same message instead of
 * repeating its id.
 */
export const errorTitle = messages.errorTitle;

interface Props {
  /**
   * Passed straight through; nothing is derived from it or remembered here.
   */
  state: DaoVotingBottomSheetState;
  onClose: () => void;
}

/** Tells how the questionnaire was taken. */
export const Submitting = ({ state, onClose }: Props) => (
  <DaoVotingBottomSheet
    state={state}
    loading={{
      title: <FormattedMessage {...messages.loadingTitle} />,
      heading: <FormattedMessage {...messages.loadingHeading} />,
    }}
    error={{
      title: <FormattedMessage {...messages.errorTitle} />,
      heading: <FormattedMessage {...messages.errorHeading} />,
      buttonText: <FormattedMessage {...messages.errorButtonText} />,
    }}
    success={{
      title: <FormattedMessage {...messages.successTitle} values={{ amount: DEMOGRAPHIC_DATA_REWARD }} />,
      heading: <FormattedMessage {...messages.successHeading} />,
      closeButtonText: <FormattedMessage {...messages.successCloseButtonText} />,
    }}
    onClose={onClose}
  />
);
