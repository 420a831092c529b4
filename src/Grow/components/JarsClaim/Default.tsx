/*
 * Lays out the claim confirmation: a jar picture, a title and the claimable total. The caller
 * supplies the action element, so how a claim is started and paid for stays outside this
 * component.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import jarFilled from 'assets/images/grow/jar_filled.webp';
import { jarCreation } from 'src/shared/testIds';
import { Confirmation } from '../shared/Confirmation';
import { Claimable } from './Claimable';

const messages = {
  heading: { id: 'Grow.components.JarsClaim.Default.heading', defaultMessage: 'Vovivi Zede' },
};

export const Default = ({ action }: { action: ReactNode }) => (
  <Confirmation
    picture={jarFilled}
    pictureShare={0.5}
    title={<FormattedMessage {...messages.heading} />}
    action={action}
    pictureTestID={jarCreation.defaultImage}
    titleTestID={jarCreation.defaultTitle}
  >
    <Claimable />
  </Confirmation>
);
