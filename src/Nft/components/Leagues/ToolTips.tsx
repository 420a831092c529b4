/*
 * Shows a tip that invites the player to external tournaments, with one button for Discord and one
 * for Telegram below the picture. The tip itself comes from the shared Tip component, which
 * receives the texts, the image and the placement. Where the buttons lead is up to the caller, as
 * a press merely runs the matching callback.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import leagues from 'assets/images/hero/tooltip_leagues.webp';
import { rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { Tip } from '../tooltips/Tip';
import type { TipProps } from '../tooltips/TooltipPresenter';
import { DiscordIcon, TelegramIcon } from './communityIcons';

/**
 * The button entries are passed to LinkButton as descriptors and formatted there, whereas title
 * and body are formatted before they reach Tip.
 */
const messages = {
  tournamentsTitle: {
    id: 'Nft.components.Leagues.ToolTips.tournamentsTitle',
    defaultMessage: 'Compete in Tournaments',
  },
  tournamentsBody: {
    id: 'Nft.components.Leagues.ToolTips.tournamentsBody',
    defaultMessage: 'Join a Telegram or Discord external tournament to compete for rewards',
  },
  tournamentsDiscordButton: {
    id: 'Nft.components.Leagues.ToolTips.tournamentsDiscordButton',
    defaultMessage: 'Join Discord Tournament',
  },
  tournamentsTelegramButton: {
    id: 'Nft.components.Leagues.ToolTips.tournamentsTelegramButton',
    defaultMessage: 'Join Telegram Tournament',
  },
};

/**
 * Everything apart from the two callbacks is forwarded to Tip. It is spread after the fixed props,
 * so a forwarded prop of the same name would replace the fixed one.
 */
interface Props extends TipProps {
  onDiscordPress: () => void;
  onTelegramPress: () => void;
}

/** Where the community holds its tournaments. */
export const TooltipTournaments = ({ onDiscordPress, onTelegramPress, ...place }: Props) => (
  <Tip
    title={<FormattedMessage {...messages.tournamentsTitle} />}
    body={<FormattedMessage {...messages.tournamentsBody} />}
    imageSrc={leagues}
    childrenBelowImage
    {...place}
  >
    <LinkButton
      icon={<DiscordIcon testID={heroScreen.discordIcon} />}
      color="#5a65ea"
      label={messages.tournamentsDiscordButton}
      onPress={onDiscordPress}
      testID={heroScreen.discordButton}
    />
    <LinkButton
      icon={<TelegramIcon testID={heroScreen.telegramIcon} />}
      color="#08c"
      label={messages.tournamentsTelegramButton}
      onPress={onTelegramPress}
      testID={heroScreen.telegramButton}
    />
  </Tip>
);

/**
 * The label is a message descriptor and not a finished text, which keeps formatting and text style
 * in one place for both buttons.
 */
interface LinkProps {
  icon: React.ReactNode;
  color: string;
  label: MessageDescriptor;
  onPress: () => void;
  testID: string;
}

/**
 * Announced as a link instead of a button. The colour is given per use and comes after the shared
 * style, which sets no background itself.
 */
const LinkButton = ({ icon, color, label, onPress, testID }: LinkProps) => (
  <TouchableOpacity
    role="link"
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.button, { backgroundColor: color }]}
    testID={testID}
  >
    {icon}
    <TextStyles.CalloutL style={styles.label}>
      <FormattedMessage {...label} />
    </TextStyles.CalloutL>
  </TouchableOpacity>
);

/**
 * A minimum height instead of a fixed one lets the button grow when a long translation wraps; the
 * label may shrink so that it wraps beside the icon.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(48),
    paddingHorizontal: rem(16),
    borderRadius: rem(24),
  },
  label: { flexShrink: 1 },
});
