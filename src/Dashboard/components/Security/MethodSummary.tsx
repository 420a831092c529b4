/*
 * Renders the icon, title and creation date of one security method, with the wording supplied by
 * the caller. One table of glyphs both draws the icon and answers whether a method can be shown,
 * so callers can filter a list with isKnownMethod before rendering.
 */
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { BlackAppleIcon, GoogleIcon } from 'src/Authentication/components/Login/SocialButtons/icons';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { isMagicKey, type AuthenticationMethod } from '../../store/security/securityApi';
import { ConfirmedIcon, SecurityMethodIconMask, SeedPhraseIcon } from './icons';
import { getDateTime } from './methodDates';

type Titles = Record<'secretPhrase' | 'originalSecretPhrase' | 'magicKey' | 'createdAt', MessageDescriptor>;

/**
 * Adding an entry here is also what makes isKnownMethod accept that type. A type without an entry
 * would leave the middle of the icon blank.
 */
const glyphs = {
  seed_phrase: <SeedPhraseIcon />,
  apple: <BlackAppleIcon width={14.66} height={18} />,
  google: <GoogleIcon width={18} height={18} />,
};

/** The server may list kinds that this build can't show. */
export const isKnownMethod = ({ type }: AuthenticationMethod) => Object.hasOwn(glyphs, type);

/** What both kinds of card say of a method, each in its own words. */
export function MethodSummary({ method, titles }: { method: AuthenticationMethod; titles: Titles }) {
  const intl = useIntl();
  // The original flag matters for phrases alone: a magic key takes its own title below, whatever
  // this holds.
  const phraseTitle = method.original ? titles.originalSecretPhrase : titles.secretPhrase;
  // A fragment leaves the layout to the caller; in a row, the texts take the width that the icon
  // leaves.
  return (
    <>
      <SecurityMethodIcon method={method} />
      <View style={styles.texts}>
        <TextStyles.CalloutL>
          {intl.formatMessage(isMagicKey(method) ? titles.magicKey : phraseTitle, { key: method.name })}
        </TextStyles.CalloutL>
        <TextStyles.Footnote style={styles.date}>
          {intl.formatMessage(titles.createdAt, getDateTime(intl, method))}
        </TextStyles.Footnote>
      </View>
    </>
  );
}

/**
 * Three layers in drawing order: the mirrored mask, the glyph of the method's type, then the
 * confirmed badge in the opposite corner.
 */
const SecurityMethodIcon = ({ method }: { method: AuthenticationMethod }) => (
  <View style={styles.icon}>
    <View style={mirrored}>
      <SecurityMethodIconMask />
    </View>
    <View style={styles.glyph}>{glyphs[method.type]}</View>
    <View style={styles.badge}>
      <ConfirmedIcon />
    </View>
  </View>
);

/**
 * The glyph's box is rem(28) square inside rem(42) by rem(38), which leaves rem(14) beside it and
 * rem(10) below for the badge to stick out. Using start and end instead of left and right lets
 * both swap sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: rem(2) },
  date: { color: Colors.white60 },
  icon: { width: rem(42), height: rem(38), alignItems: 'flex-start' },
  glyph: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: rem(28),
    height: rem(28),
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', end: 0, bottom: 0 },
});
