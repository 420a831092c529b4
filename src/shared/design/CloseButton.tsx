/*
 * Wraps the kit's two close buttons so that the label comes from the app's messages, and takes
 * `label` out of the props that a caller may pass.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { CloseButton as SmallCross } from 'libs/design-kit/CloseButton';
import { CloseButtonBig as BigCross } from 'libs/design-kit/CloseButtonBig';

const messages = {
  close: { id: 'shared.design.CloseButton.close', defaultMessage: 'Close' },
};

// The kit's crosses, which speak the user's language.

export const CloseButton = (props: Omit<ComponentProps<typeof SmallCross>, 'label'>) => (
  <SmallCross {...props} label={useIntl().formatMessage(messages.close)} />
);

/**
 * The label stands after the spread, so it would also replace one that came in past the types.
 */
export const CloseButtonBig = (props: Omit<ComponentProps<typeof BigCross>, 'label'>) => (
  <BigCross {...props} label={useIntl().formatMessage(messages.close)} />
);
