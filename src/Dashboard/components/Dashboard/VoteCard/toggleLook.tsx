/*
 * Holds the looks of the round toggle for a poll's options, one for each toggle type, and hands
 * out the one asked for.
 */
import { Colors, Icon, IconSize, IconType, rem } from 'src/shared/design';
import { MediumTickIcon, SmallTickIcon } from 'src/shared/ui/tickIcons';
import { ToggleType } from '../../Vote/looks';

/**
 * Wrapped as a component without props, so that it can fill the tick field just as the imported
 * icons do.
 */
const TickIcon = () => <Icon type={IconType.TICK} size={IconSize.SMALL} />;

const GLOW = '0px 0px 10px rgba(87, 232, 186, 0.5)';

/** The round toggle of an option whose poll lists them: unlike that of two cards side by side it glows. */
const looks = {
  [ToggleType.HOME]: {
    tick: TickIcon,
    size: rem(24),
    gap: rem(4),
    align: 'flex-start',
    multiline: false,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.darkPurple,
    boxShadow: GLOW,
  },
  [ToggleType.VOTE]: {
    tick: MediumTickIcon,
    size: rem(24),
    gap: rem(8),
    align: 'flex-start',
    multiline: true,
    borderWidth: 1.5,
    borderColor: Colors.white,
    backgroundColor: Colors.darkPurple30,
    boxShadow: GLOW,
  },
  [ToggleType.RESULTS]: {
    tick: SmallTickIcon,
    size: rem(16),
    gap: rem(4),
    align: 'center',
    multiline: false,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.darkPurple,
    boxShadow: undefined,
  },
} as const;

/**
 * The same object is returned on each call, so callers share it and must not change it. A new
 * toggle type needs its own entry above.
 */
export const getConfigConfigForType = (type: ToggleType) => looks[type];
