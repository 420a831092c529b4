/*
 * Draws the bar above a browsed page, with a button to close it and the host of the page below the
 * title. The host is cut out of the page's address on each render, so it follows the user from
 * site to site. How far the page is known decides what is shown: a host, a mark that stands
 * between two pages, or nothing.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { touchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import type { BrowsedPage } from 'platform/webView/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LockIcon } from './icons';

const messages = {
  backButton: {
    id: 'Portfolio.components.RefFinance.RefNavigationBar.backButton',
    defaultMessage: 'Close',
  },
  title: {
    id: 'Portfolio.components.RefFinance.RefNavigationBar.title',
    defaultMessage: 'Roziv Wallet',
  },
};

/** The ground of the bars above and below the page. */
export const barGradient = ['#2A1440', '#170A2A'] as const;

/** A page that only calls for another one must not bear its name. */
const BETWEEN_PAGES = '…';

/**
 * Without a page the host's line stays empty.
 */
interface Props {
  /** Whose host the bar names: the user may have come anywhere from the partner's page. */
  page?: Pick<BrowsedPage, 'url' | 'isSure'>;
  onLeftButtonPress: () => void;
}

export function RefNavigationBar({ page, onLeftButtonPress }: Props) {
  // Takes the scheme and the host from the address. Anything up to an `@` before the first slash,
  // `?` or `#` is skipped, because it is user info and could be mistaken for the host:
  // `name@host:8080/path` after the scheme yields `host:8080`, port included. An address that
  // doesn't match gives no scheme and an empty host, and so no lock. The lock needs both `https`
  // and a page that is sure, while the mark between pages needs `isSure` to be exactly false.
  const [, scheme, host = ''] = /^(\w+):\/\/(?:[^/?#]*@)?([^/?#]*)/.exec(page?.url ?? '') ?? [];
  return (
    <LinearGradient colors={barGradient}>
      <NavigationBar
        leftComponent={
          <TouchableOpacity role="button" onPress={onLeftButtonPress} style={touchReach(12)}>
            <TextStyles.CalloutL>
              <FormattedMessage {...messages.backButton} />
            </TextStyles.CalloutL>
          </TouchableOpacity>
        }
        titleComponent={
          <View style={styles.title}>
            <TextStyles.CalloutS>
              <FormattedMessage {...messages.title} />
            </TextStyles.CalloutS>
            <View style={styles.host}>
              {scheme === 'https' && page?.isSure && <LockIcon aria-hidden />}
              <FittedLine as={TextStyles.Footnote} style={styles.name} testID="browsedHost">
                {page?.isSure === false ? BETWEEN_PAGES : host}
              </FittedLine>
            </View>
          </View>
        }
      />
    </LinearGradient>
  );
}

/**
 * The host is dimmed, so that it stays secondary to the title above it.
 */
const styles = StyleSheet.create({
  title: { alignItems: 'center' },
  host: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  name: { color: Colors.white60 },
});
