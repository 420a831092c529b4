/*
 * Puts the words and pictures of the battle screen's hints into the common Tip. Each hint takes
 * the props that place it from its presenter and passes them on untouched, so it knows nothing
 * about where or when it shows. Two of them do more: the one for the next arena chooses its text
 * by how that arena opens and may render nothing, and the one for a gift adds a claim button.
 */
import { FormattedMessage } from 'react-intl';
import arenaWin from 'assets/images/hero/tooltip_arena_win.webp';
import claimBc from 'assets/images/hero/tooltip_claim_bc.webp';
import friends from 'assets/images/hero/tooltip_friends.webp';
import log from 'assets/images/hero/tooltip_log.webp';
import { Button } from 'src/shared/design';
import { ArenaAccessProtocol } from '../../store/enums';
import type { Arena } from '../../store/records';
import { Tip } from '../tooltips/Tip';
import type { TipProps } from '../tooltips/TooltipPresenter';

const messages = {
  titleArenaNext: {
    id: 'Nft.components.BattleMode.ToolTips.titleArenaNext',
    defaultMessage: 'Unlock the {nextArenaName} Arena',
  },
  bodyArenaWin: {
    id: 'Nft.components.BattleMode.ToolTips.bodyArenaWin',
    defaultMessage:
      'Win x{amount} {arenaName} Battles to unlock {nextArenaName} Arena and start playing for $ROZIV',
  },
  bodyArenaPlay: {
    id: 'Nft.components.BattleMode.ToolTips.bodyArenaPlay',
    defaultMessage:
      'Play x{amount} {arenaName} Battles to unlock {nextArenaName} Arena and start playing for $ROZIV',
  },
  titleArenaUnlocked: {
    id: 'Nft.components.BattleMode.ToolTips.titleArenaUnlocked',
    defaultMessage: '{arenaName} Arena unlocked!',
  },
  bodyArenaUnlocked: {
    id: 'Nft.components.BattleMode.ToolTips.bodyArenaUnlocked',
    defaultMessage: 'Now you can play to win Battle Coins that can be exchanged for $ROZIV',
  },
  titleFriends: {
    id: 'Nft.components.BattleMode.ToolTips.titleFriends',
    defaultMessage: 'You unlocked Versus Mode',
  },
  bodyFriends: {
    id: 'Nft.components.BattleMode.ToolTips.bodyFriends',
    defaultMessage: 'Battle your friends and play with unlimited Battle wagers for a chance to win even more',
  },
  battleLogTitle: {
    id: 'Nft.components.BattleMode.ToolTips.battleLogTitle',
    defaultMessage: 'Battle results',
  },
  battleLogBody: {
    id: 'Nft.components.BattleMode.ToolTips.battleLogBody',
    defaultMessage: 'Cancel Battles or view the results and prizes of your Friends Battles here',
  },
  claimBcTitle: {
    id: 'Nft.components.BattleMode.ToolTips.claimBcTitle',
    defaultMessage: 'You won {roziv}{amount, number} in Battle Coins!',
  },
  claimBcBody: {
    id: 'Nft.components.BattleMode.ToolTips.claimBcBody',
    defaultMessage: 'Battle Coins are your in-game currency. They can be exchanged for $ROZIV',
  },
  claimBcButton: {
    id: 'Nft.components.BattleMode.ToolTips.claimBcButton',
    defaultMessage: 'Claim Battle Coins',
  },
};

/**
 * The wording must fit what is counted: battles played or battles won. FIXED has no text, since no
 * number of battles opens such an arena. A new protocol needs an entry here, or its hint won't
 * show.
 */
const BODIES = {
  [ArenaAccessProtocol.BATTLE_PROVED]: messages.bodyArenaPlay,
  [ArenaAccessProtocol.VICTORY_PROVED]: messages.bodyArenaWin,
  [ArenaAccessProtocol.FIXED]: undefined,
};

/** How the next arena is opened. Of one that the player can't open there is nothing to say. */
export function TooltipModeArena({
  arenaName,
  nextArena,
  ...place
}: TipProps & { arenaName: string; nextArena: Arena | undefined }) {
  // Undefined in two cases, when there is no next arena and when it is FIXED, and one check covers
  // both. Past that check nextArena is sure to exist.
  const body = nextArena && BODIES[nextArena.access.protocol];
  if (!body) return null;
  // Shared by title and body, and each uses the names it needs. With a threshold of 5, from arena
  // A to arena B, the body begins "Play x5 A Battles to unlock B Arena". The amount is the whole
  // threshold, not what the player still lacks.
  const values = { arenaName, nextArenaName: nextArena.label, amount: nextArena.access.threshold };
  return (
    <Tip
      title={<FormattedMessage {...messages.titleArenaNext} values={values} />}
      body={<FormattedMessage {...body} values={values} />}
      imageSrc={arenaWin}
      {...place}
    />
  );
}

/**
 * Here arenaName is the arena that has just opened, whereas in the hint above it is the one to
 * play in.
 */
export const TooltipModeArenaUnlocked = ({ arenaName, ...place }: TipProps & { arenaName: string }) => (
  <Tip
    title={<FormattedMessage {...messages.titleArenaUnlocked} values={{ arenaName }} />}
    body={<FormattedMessage {...messages.bodyArenaUnlocked} />}
    {...place}
  />
);

/**
 * It has no values of its own, so its props are the placing props as a whole. They are spread last
 * and would win over a title, body or picture of the same name.
 */
export const TooltipModeFriends = (place: TipProps) => (
  <Tip
    title={<FormattedMessage {...messages.titleFriends} />}
    body={<FormattedMessage {...messages.bodyFriends} />}
    imageSrc={friends}
    {...place}
  />
);

export const TooltipBattleLog = (place: TipProps) => (
  <Tip
    title={<FormattedMessage {...messages.battleLogTitle} />}
    body={<FormattedMessage {...messages.battleLogBody} />}
    imageSrc={log}
    {...place}
  />
);

/**
 * The props for placing come along from TipProps. The three below are taken out before the rest is
 * spread, so Tip never receives them.
 */
interface ClaimProps extends TipProps {
  /** What the gift is worth in Roziv. */
  amount: number;
  /**
   * Kept by the caller, who sets it while a claim runs; the button shows it as loading.
   */
  isClaiming: boolean;
  onClaim: () => void;
}

/**
 * The amount is formatted for the language, so 1500 reads 1,500 in English. A press just calls
 * onClaim: closing the hint and handling a failed claim are up to the caller.
 */
export const TooltipClaimBc = ({ amount, isClaiming, onClaim, ...place }: ClaimProps) => (
  <Tip
    title={<FormattedMessage {...messages.claimBcTitle} values={{ amount }} />}
    body={<FormattedMessage {...messages.claimBcBody} />}
    imageSrc={claimBc}
    childrenBelowImage
    {...place}
  >
    <Button loading={isClaiming} onPress={onClaim}>
      <FormattedMessage {...messages.claimBcButton} />
    </Button>
  </Tip>
);
