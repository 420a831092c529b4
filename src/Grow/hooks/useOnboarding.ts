import { useMemo } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { buildSettings } from 'platform/buildSettings';
import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';
import { useAppSelector } from 'src/shared/store/hooks';
import { hasAnyJar } from '../store/jarListSelectors';

const messages = {
  title: { id: 'Grow.hooks.useOnboarding.title', defaultMessage: 'Introducing Vovivi Zede' },
  oldUsersTitleSlide1: {
    id: 'Grow.hooks.useOnboarding.oldUsersTitleSlide1',
    defaultMessage: 'Vovivi Zede have been upgraded!',
  },
  oldUsersBodySlide1: {
    id: 'Grow.hooks.useOnboarding.oldUsersBodySlide1',
    defaultMessage:
      'Vovivi Zede now give you more flexibility, control, and access to your earnings. Find out by creating a new Jar.',
  },
  newUsersTitleSlide1: {
    id: 'Grow.hooks.useOnboarding.newUsersTitleSlide1',
    defaultMessage: 'Vovivi Zede are here!',
  },
  newUsersBodySlide1: {
    id: 'Grow.hooks.useOnboarding.newUsersBodySlide1',
    defaultMessage: 'Vovivi Zede give you a way to earn more on top of the $ROZIV you lock up',
  },
  titleSlide2: { id: 'Grow.hooks.useOnboarding.titleSlide2', defaultMessage: 'You are in control' },
  bodySlide2: {
    id: 'Grow.hooks.useOnboarding.bodySlide2',
    defaultMessage:
      'When a Jar unlocks, either pull out (unstake) your $ROZIV or lock it up again (restake). The choice is yours.',
  },
  titleSlide3: { id: 'Grow.hooks.useOnboarding.titleSlide3', defaultMessage: 'Earn in real time' },
  bodySlide3: {
    id: 'Grow.hooks.useOnboarding.bodySlide3',
    defaultMessage:
      'Your earnings grow every second, and you can claim those earnings in real time. Claiming transfers all your earnings to your Available Balance.',
  },
  titleSlide4: { id: 'Grow.hooks.useOnboarding.titleSlide4', defaultMessage: 'Unlock awesome rewards' },
  bodySlide4: {
    id: 'Grow.hooks.useOnboarding.bodySlide4',
    defaultMessage: 'The more you grow, the more rewards you can opt in to',
  },
  action: { id: 'Grow.hooks.useOnboarding.action', defaultMessage: 'Create a Jar' },
};

interface Slide {
  title: string;
  body: string;
  image: string;
  actionLabel?: string;
  actionUrl?: string;
}

/** The stories that introduce jars, and whether they are due. */
export function useOnboarding() {
  const { formatMessage } = useIntl();
  const hasJars = useAppSelector(hasAnyJar);
  const { shouldShowOnboarding: shouldShow, closeOnboarding } = useOnboardingMark('defi_jars');

  const onboarding = useMemo(() => {
    const slide = (number: number, title: MessageDescriptor, body: MessageDescriptor): Slide => ({
      title: formatMessage(title),
      body: formatMessage(body),
      image: `${buildSettings.websiteUrl}/assets/defi_jars/jars_onboarding_${number}@3x.webp`,
    });
    const slides: Slide[] = [
      hasJars
        ? slide(1, messages.oldUsersTitleSlide1, messages.oldUsersBodySlide1)
        : slide(1, messages.newUsersTitleSlide1, messages.newUsersBodySlide1),
      slide(2, messages.titleSlide2, messages.bodySlide2),
      slide(3, messages.titleSlide3, messages.bodySlide3),
      {
        ...slide(4, messages.titleSlide4, messages.bodySlide4),
        actionLabel: formatMessage(messages.action),
        actionUrl: '/grow/duration',
      },
    ];
    return { title: formatMessage(messages.title), slides };
  }, [formatMessage, hasJars]);

  return { shouldShow, onboarding, closeOnboarding };
}
