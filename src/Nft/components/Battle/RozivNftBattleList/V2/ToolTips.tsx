/*
 * Connects parts of the screen with the bubbles that explain them. ToolTips puts the current
 * tooltip type and its setter into a context, and a TooltipAnchor reads both, looks up its texts
 * and picture by its own type and gives TooltipPresenter the current type together with one spec.
 * Closing travels back through the setter as NONE, unless the anchor brings its own onClose. The
 * energy cooldown bubble also carries a button that closes it and asks for permission to send
 * notifications.
 */
import { createContext, use, type ReactElement, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import energy from 'assets/images/hero/tooltip_energy.webp';
import joinBattle from 'assets/images/hero/tooltip_join_battle.webp';
import levelUp from 'assets/images/hero/tooltip_level_up.webp';
import power from 'assets/images/hero/tooltip_power.webp';
import steps from 'assets/images/hero/tooltip_steps.webp';
import { Button } from 'src/shared/design';
import { useAppDispatch } from 'src/shared/store/hooks';
import { requestUserPermission } from 'src/shared/store/notifications';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { NotificationIcon } from 'src/shared/ui/NotificationRequest/NotificationIcon';
import { TooltipType } from '../../../../store/nftGameSlice';
import { Tip } from '../../../tooltips/Tip';
import { TooltipPresenter, tooltipSpec } from '../../../tooltips/TooltipPresenter';

const messages = {
  powerTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.powerTitle',
    defaultMessage: 'Power',
  },
  powerBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.powerBody',
    defaultMessage:
      'Your Power is the strength of your Legs and also the number of points you get for every perfect tap',
  },
  energyTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.energyTitle',
    defaultMessage: 'Energy',
  },
  energyBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.energyBody',
    defaultMessage:
      "Each Battle costs 1 Energy Point to play. If you run out of Energy Points, don't worry. They refill over time.",
  },
  stepsTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.stepsTitle',
    defaultMessage: 'Power Boost',
  },
  stepsBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.stepsBody',
    defaultMessage: 'Soon you will be able to boost your Power with your physical steps to win more Battles',
  },
  ecTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.ecTitle',
    defaultMessage: 'Energy takes time to recover',
  },
  ecBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.ecBody',
    defaultMessage: 'Get notified when your energy is restored and you can Battle again',
  },
  ecButton: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.ecButton',
    defaultMessage: 'Turn on notifications',
  },
  ecToast: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.ecToast',
    defaultMessage:
      'Notifications are now turned on! We will send you an update once your Legs are ready to battle.',
  },
  jbTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.jbTitle',
    defaultMessage: 'Compete to win $ROZIV',
  },
  jbBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.jbBody',
    defaultMessage: 'Enter the Arena to Battle other players and win $ROZIV. Game on.',
  },
  levelUpReadyTitle: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.levelUpReadyTitle',
    defaultMessage: 'Level Up ready!',
  },
  levelUpReadyBody: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.ToolTips.levelUpReadyBody',
    defaultMessage: 'Tap the button to Level Up your Legs avatar with a new design and extra power!',
  },
};

/**
 * What a bubble says and shows, by tooltip type. Each entry names a picture, if only as undefined,
 * so that TooltipAnchor can take the same three fields from whichever entry it gets without
 * checking the type first.
 */
const contents = {
  [TooltipType.POWER]: { title: messages.powerTitle, body: messages.powerBody, picture: power },
  [TooltipType.ENERGY]: { title: messages.energyTitle, body: messages.energyBody, picture: energy },
  [TooltipType.STEPS]: { title: messages.stepsTitle, body: messages.stepsBody, picture: steps },
  [TooltipType.ENERGY_COOLDOWN]: { title: messages.ecTitle, body: messages.ecBody, picture: undefined },
  [TooltipType.JOIN_BATTLE]: { title: messages.jbTitle, body: messages.jbBody, picture: joinBattle },
  [TooltipType.LEVEL_UP_READY]: {
    title: messages.levelUpReadyTitle,
    body: messages.levelUpReadyBody,
    picture: levelUp,
  },
};
/**
 * Derived from the table, so an anchor can only be given a type that has texts; NONE has no entry
 * and is refused by the compiler.
 */
type HomeTooltip = keyof typeof contents;

/**
 * The part of the tooltip state that anchors need. The value passed to ToolTips may hold more, as
 * the battle list's does.
 */
interface Tooltips {
  tooltip: TooltipType;
  setTooltip: (tooltip: TooltipType) => void;
}

/**
 * The default serves an anchor outside ToolTips: no tooltip is current there and setting one does
 * nothing, so the anchor needs no check for a missing provider.
 */
const TooltipsContext = createContext<Tooltips>({ tooltip: TooltipType.NONE, setTooltip: () => undefined });

/** Holds the home's tooltip for the anchors in it. */
export const ToolTips = ({ value, children }: { value: Tooltips; children: ReactNode }) => (
  <TooltipsContext value={value}>{children}</TooltipsContext>
);

/**
 * Props stands for the props of the element inside the anchor, which lets the compiler check
 * targetProps against that very element.
 */
interface AnchorProps<Props> {
  type: HomeTooltip;
  /** What the copy over the dimming gets in place of the anchor's own props. */
  targetProps?: Partial<Props>;
  /** Runs in place of putting the tooltip away. */
  onClose?: () => void;
  /** The tooltip can only be left by what it points at. */
  isHeld?: boolean;
  /**
   * Goes to the presenter untouched, along with targetProps and children, through the rest props.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactElement<Props>;
}

/** A part of the home that a tooltip explains. */
export function TooltipAnchor<Props extends object>({
  type,
  onClose,
  isHeld = false,
  ...props
}: AnchorProps<Props>) {
  // A new context value renders the anchors again, which is how each one hears that the current
  // tooltip has changed.
  const { tooltip, setTooltip } = use(TooltipsContext);
  // A caller's onClose replaces the reset to NONE and is not run in addition to it, so that caller
  // has to take care of the shared type itself.
  const close = onClose ?? (() => setTooltip(TooltipType.NONE));
  const { title, body, picture } = contents[type];
  // For every type but ENERGY_COOLDOWN the children are false, which React draws as nothing.
  const bubble = {
    title: <FormattedMessage {...title} />,
    body: <FormattedMessage {...body} />,
    imageSrc: picture,
    children: type === TooltipType.ENERGY_COOLDOWN && <NotifyButton onPress={close} />,
  };
  // Holding empties onClose alone; onButtonPress still gets the real close, so a held tooltip can
  // be left that way. JOIN_BATTLE passes null there and has no button handler at all, whether it
  // is held or not.
  return (
    <TooltipPresenter
      tooltip={tooltip}
      tooltipSpecs={[tooltipSpec(type, Tip, bubble)]}
      onClose={isHeld ? () => undefined : close}
      onButtonPress={type === TooltipType.JOIN_BATTLE ? null : close}
      {...props}
    />
  );
}

/**
 * Kept as a component of its own so that the store, toast and intl hooks run just where the button
 * is drawn, and not in every anchor.
 */
function NotifyButton({ onPress }: { onPress: () => void }) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { formatMessage } = useIntl();
  const turnOn = () => {
    // Closing comes before the request, so it does not wait for the user's answer to the
    // permission question.
    onPress();
    // Handed over as a callback and not called here: the text says that notifications are on,
    // which a tap on the button alone does not prove.
    const thank = () => toast.show(ToastFabric.success(formatMessage(messages.ecToast)));
    // Nothing here waits for the request; void marks the dropped result as intended.
    void dispatch(requestUserPermission(thank));
  };
  return (
    <Button icon={<NotificationIcon />} onPress={turnOn}>
      <FormattedMessage {...messages.ecButton} />
    </Button>
  );
}
