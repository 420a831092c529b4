import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { byDirection } from 'libs/design-kit/mirrored';
import { ClaimingState, type ClaimingType } from '../../../store/claimings';
import earn from './assets/earn.webp';
import earnInactive from './assets/earn-inactive.webp';
import earnRtl from './assets/earn-rtl.webp';
import gradientBurning from './assets/gradient-burning.webp';
import gradientClaimed from './assets/gradient-claimed.webp';
import jars from './assets/jars.webp';
import jarsInactive from './assets/jars-inactive.webp';
import jarsRtl from './assets/jars-rtl.webp';
import learn from './assets/learn.webp';
import learnInactive from './assets/learn-inactive.webp';
import learnRtl from './assets/learn-rtl.webp';
import rozu from './assets/rozu.webp';
import rozuInactive from './assets/rozu-inactive.webp';
import rozuRtl from './assets/rozu-rtl.webp';
import steps from './assets/steps.webp';
import stepsInactive from './assets/steps-inactive.webp';
import stepsRtl from './assets/steps-rtl.webp';
import wheel from './assets/wheel.webp';
import wheelInactive from './assets/wheel-inactive.webp';
import wheelRtl from './assets/wheel-rtl.webp';

const messages = {
  collected: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimCardConfig.collected',
    defaultMessage: 'COLLECTED',
  },
  collecting: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimCardConfig.collecting',
    defaultMessage: 'COLLECTING',
  },
  error: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimCardConfig.error',
    defaultMessage: 'DELAYED',
  },
  burning: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.ClaimCardConfig.burning',
    defaultMessage: 'EVAPORATING',
  },
};

type Image = typeof steps;

/** All that a card shows. */
export interface ClaimCardConfig {
  state: ClaimingState;
  title: string;
  /** The second line while there is nothing to claim. */
  subtitle?: string;
  /** What there is to claim could not be read. The subtitle then tells this, and has small letters: it is long. */
  isUnread?: boolean;
  /** The second line otherwise. */
  amount: number;
  /** The third line: a number of steps, or else the caption. */
  steps?: number;
  caption?: ReactNode;
  isBurning: boolean;
  image: Image;
  /** A veil over the card with the state's icon and name, tinted by `gradientImage`. */
  hasMask: boolean;
  gradientImage?: Image;
  maskTitle: string;
}

/** What the row gives each of its cards. */
export interface SourceCardProps {
  /** A claim is running. */
  isLoading: boolean;
  onClose: () => void;
}

const images: Record<ClaimingType, { active: Image; inactive: Image }> = {
  STEPS: { active: byDirection(steps, stepsRtl), inactive: stepsInactive },
  JARS: { active: byDirection(jars, jarsRtl), inactive: jarsInactive },
  LESSONS: { active: byDirection(earn, earnRtl), inactive: earnInactive },
  QUESTS: { active: byDirection(learn, learnRtl), inactive: learnInactive },
  WHEEL: { active: byDirection(wheel, wheelRtl), inactive: wheelInactive },
  TG_GAME: { active: byDirection(rozu, rozuRtl), inactive: rozuInactive },
};

const masks: Partial<Record<ClaimingState, { title: MessageDescriptor; gradient?: Image }>> = {
  CLAIMED: { title: messages.collected, gradient: gradientClaimed },
  LOADING: { title: messages.collecting },
  ERROR: { title: messages.error },
  BURNING: { title: messages.burning, gradient: gradientBurning },
};

export const getImage = (type: ClaimingType, state: ClaimingState) =>
  images[type][state === ClaimingState.CLAIMABLE || state === ClaimingState.LOADING ? 'active' : 'inactive'];

export const getGradientImage = (state: ClaimingState) => masks[state]?.gradient;

export const getMaskTitle = (state: ClaimingState) => masks[state]?.title;
