/*
 * Maps each state of the login field to its look: the icon at its end, the border, the gradient
 * and, for errors, the text to show below. The states without a message build on one plain look
 * and the errors come from one helper, so a change to either reaches its whole group. The looks
 * are built once, when the module loads, and the field only picks one by name.
 */
import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { loadingDots } from 'assets/lottie/loadingDots';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import type { InputStateName } from '../../signIn/inputState';
import { EmptyIcon } from './StateIcons';

const messages = {
  notValidDescription: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.notValidDescription',
    defaultMessage: 'Type a valid access method to continue. Accepted methods are below.',
  },
  keyNotFound: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.keyNotFound',
    defaultMessage: 'Private key is incorrect or was not found.',
  },
  secretPhraseNotFound: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.secretPhraseNotFound',
    defaultMessage: 'Secret phrase is incorrect or was not found.',
  },
  keyHasNotAccess: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.keyHasNotAccess',
    defaultMessage: 'This private key is no longer valid. Enter your modified secret phrase or private key.',
  },
  seedPhraseHasNotAccess: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.seedPhraseHasNotAccess',
    defaultMessage: 'This seed phrase is no longer valid. Enter your modified secret phrase.',
  },
  notOptedInWithAccountCreation: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.notOptedInWithAccountCreation',
    defaultMessage:
      'This account has not opted into crypto yet. Create yours using one of the methods below.',
  },
  accountNotFound: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.accountNotFound',
    defaultMessage: 'We could not find this username.',
  },
  emptyMessage: {
    id: 'Authentication.components.UniversalLogin.UniversalInputConfig.emptyMessage',
    defaultMessage: '',
  },
};

interface Look {
  icon: ComponentType;
  /**
   * When it is left out, the field draws no tab below itself.
   */
  description?: MessageDescriptor;
  borderColor: string;
  /** From the lower left corner to the upper right one. */
  gradientColors: readonly [string, string];
}

/**
 * The box is rem(32) wide like EmptyIcon, so the text beside it keeps its width when loading
 * starts. The dots are positioned absolutely and take no room: centred at rem(150) wide, they
 * reach rem(59) past the box on either side.
 */
const LoadingIcon = () => (
  <View style={styles.box}>
    <Animation source={loadingDots} autoPlay loop fit="cover" style={styles.dots} />
  </View>
);

/**
 * The same colour at both ends makes the gradient a flat fill, so the field can draw each look
 * with the same component.
 */
const plain: Look = {
  icon: EmptyIcon,
  borderColor: Colors.white10,
  gradientColors: [Colors.white5, Colors.white5],
};

/**
 * Both gradient colours are opaque, which hides the part of the description tab that lies under
 * the field.
 */
const error = (description: MessageDescriptor): Look => ({
  icon: EmptyIcon,
  description,
  borderColor: Colors.red,
  gradientColors: ['rgb(31, 19, 43)', 'rgb(68, 28, 86)'],
});

/**
 * The Record type demands an entry for every InputStateName, so a new state fails to compile until
 * it has a look here. The field uses genericError for an error that brings its own message. That
 * look still needs a description, because its presence makes the tab appear, though the text comes
 * from the error.
 */
export const UniversalInputConfig: Record<InputStateName | 'genericError', Look> = {
  default: plain,
  valid: { ...plain, borderColor: Colors.white },
  loading: { ...plain, icon: LoadingIcon },
  notValidAccessMethod: error(messages.notValidDescription),
  keyNotFound: error(messages.keyNotFound),
  secretPhraseNotFound: error(messages.secretPhraseNotFound),
  keyHasNoAccess: error(messages.keyHasNotAccess),
  secretPhraseNoAccess: error(messages.seedPhraseHasNotAccess),
  notOptedIn: error(messages.notOptedInWithAccountCreation),
  accountNotFound: error(messages.accountNotFound),
  genericError: error(messages.emptyMessage),
};

const styles = StyleSheet.create({
  box: { width: rem(32), height: rem(32), alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', width: rem(150), height: rem(50) },
});
