import { useRef, useState } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import type { Entity } from 'src/shared/relayer/entityTypes';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppStore } from 'src/shared/store/hooks';
import { useToast } from 'src/shared/toasts';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { showLastingNotice } from '../../hooks/security/showLastingNotice';
import { findKeyOutcome } from '../../store/security/relayedKeys';
import { reloadMethods } from '../../store/security/securityApi';

const messages = {
  unknownTitle: {
    id: 'Dashboard.components.Security.KeyChangeAction.unknownTitle',
    defaultMessage: 'Not confirmed yet',
  },
  unknownText: {
    id: 'Dashboard.components.Security.KeyChangeAction.unknownText',
    defaultMessage:
      'We can’t tell yet whether this change went through. Keep all your secret phrases, and check your security methods later.',
  },
};

export type KeyOutcome = Awaited<ReturnType<typeof findKeyOutcome>>;

interface Props {
  entity: Entity & { public_key: string };
  label: MessageDescriptor;
  isInactive?: boolean;
  /** Runs before anything is signed. When it fails, the change has failed. */
  check?: () => Promise<void>;
  onStarted: () => void;
  /**
   * Called also after the screen has gone. The user has been told of an unknown outcome, and of no other. `sequenceId` names
   * what the relayer was given, and may still hold.
   */
  onEnded: (outcome: KeyOutcome, sequenceId?: string) => void;
  onQuoteFailed: () => void;
}

/** The fee widget for adding or deleting one key of the account. */
export function KeyChangeAction({
  entity: given,
  label,
  isInactive = false,
  check,
  onStarted,
  onEnded,
  onQuoteFailed,
}: Props) {
  const store = useAppStore();
  const intl = useIntl();
  const toast = useToast();
  // The widget quotes again whenever it is given another record.
  const [entity] = useState(given);
  const { id, regenerateId } = useQuoteId(entity.type, { renewOnMount: true });
  // The widget refreshes its quote after a run, when there may be nothing left to quote.
  const hasStarted = useRef(false);
  const sequenceId = useRef<string>(undefined);
  // A run outlives a log-out, and must not speak to the next user.
  const isSameUser = useIsSameUser();

  return (
    <FeeableAction
      key={id}
      id={id}
      entity={entity}
      configs={{
        renderActive: () => <FormattedMessage {...label} />,
        regenerateQuoteId: regenerateId,
        isInactive: () => isInactive || !entity.public_key,
      }}
      callbacks={{
        onTransactionsBeforeStarted: check,
        onTransactionStarted() {
          hasStarted.current = true;
          onStarted();
        },
        onSequenceAccepted: (accepted) => void (sequenceId.current = accepted),
        onTransactionsCompleted() {
          if (!isSameUser()) return;
          // The change has cost its fee.
          store.dispatch(readBalancesAgain());
          onEnded('done');
        },
        async onTransactionsFailed(_, progress) {
          const change = entity.type === 'add_seed_phrase' ? 'add' : 'remove';
          const outcome = await findKeyOutcome(store, change, entity.public_key, progress);
          if (!isSameUser()) return;
          if (outcome === 'unknown') {
            showLastingNotice(intl, toast, messages.unknownTitle, messages.unknownText);
            void store.dispatch(reloadMethods());
          }
          onEnded(outcome, sequenceId.current);
        },
        onLoadQuoteFailed: () => hasStarted.current || onQuoteFailed(),
      }}
    />
  );
}
