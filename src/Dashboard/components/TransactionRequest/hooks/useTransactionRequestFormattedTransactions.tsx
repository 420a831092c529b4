/*
 * Turns the transactions of a request into rows that tell the user what each action does. The hook
 * gathers token metadata and the wallet's own public key; each action is then read, dropped if
 * unreadable, and worded by its type. Function calls get special wording when name, arguments and,
 * for wrapping, the contract fit a known pattern, and otherwise appear as a custom method. All
 * wording goes through one writer, which cleans the texts put into it. The own key arrives after
 * the first render, so rows can change then.
 */
import { Fragment, useEffect, useMemo, useState, type ReactNode } from 'react';
import { useIntl, type IntlShape, type MessageDescriptor } from 'react-intl';
import { getPrivateKey } from 'src/shared/chain/account';
import { KeyPair } from 'src/shared/chain/keys';
import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol, type TokenMetadata } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { formatBalance, NEAR_DECIMALS } from 'src/utils/amounts';
import { withDecimalSign } from 'src/utils/getDecimalSign';
import { defaultTokenListById, WRAPPED_NEAR, type ListedToken } from '../defaultTokenListById';
import {
  readAction,
  type ReadAction,
  type RequestedAction,
  type RequestedTransaction,
} from '../instructions';
import { withoutControls } from '../withoutControls';

const messages = {
  ftTransferCall: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.ftTransferCall',
    defaultMessage: 'Transfer <Bold>{amount} {symbol}</Bold> to <Bold>{receiver}</Bold>',
  },
  /** Stands in for the symbol of a token whose decimals nobody knows. */
  baseUnits: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.baseUnits',
    defaultMessage: 'base units of the token {contract}',
  },
  functionCall: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.functionCall',
    defaultMessage: 'Custom method: <Bold>{methodName}</Bold>{Amount}',
  },
  contract: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.contract',
    defaultMessage: 'Contract: <Bold>{contract}</Bold>',
  },
  amount: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.amount',
    defaultMessage: 'Amount: <Bold>{amount} {symbol}</Bold>',
  },
  stake: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.stake',
    defaultMessage: 'Stake <Bold>{stake}</Bold>',
  },
  addKey: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.addKey',
    defaultMessage: 'Add key <Bold>{publicKey}</Bold> to your account',
  },
  fullAccess: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.fullAccess',
    defaultMessage: '<Bold>Full access</Bold>: whoever has this key can take everything',
  },
  limitedAccess: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.limitedAccess',
    defaultMessage: 'Only for the contract <Bold>{contract}</Bold>',
  },
  allowance: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.allowance',
    defaultMessage: 'It may spend up to <Bold>{amount} {symbol}</Bold> on fees',
  },
  noAllowance: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.noAllowance',
    defaultMessage: 'It may spend <Bold>any amount of your {symbol}</Bold> on fees',
  },
  deleteKey: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.deleteKey',
    defaultMessage: 'Delete key <Bold>{publicKey}</Bold> from your account',
  },
  ownKey: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.ownKey',
    defaultMessage: 'This wallet signs with this key: without it, it can’t reach your account',
  },
  createAccount: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.createAccount',
    defaultMessage: 'Create account',
  },
  deleteAccount: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.deleteAccount',
    defaultMessage: 'Delete your account and send its NEAR to <Bold>{beneficiaryId}</Bold>',
  },
  deployContract: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.deployContract',
    defaultMessage: 'Deploy contract with code <Bold>{code}</Bold>',
  },
  codeSize: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.codeSize',
    defaultMessage: 'of {size, number} {size, plural, one {byte} other {bytes}}',
  },
  storageDeposit: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.storageDeposit',
    defaultMessage: 'Storage deposit <Bold>{amount} {symbol}</Bold> for <Bold>{receiver}</Bold>',
  },
  nearDeposit: {
    id: 'Dashboard.components.TransactionRequest.hooks.useTransactionRequestFormattedTransactions.nearDeposit',
    defaultMessage: 'Exchange <Bold>{amount} {symbol}</Bold> to <Bold>{receiver}</Bold>',
  },
} satisfies Record<string, MessageDescriptor>;

/** What one action does, in plain words. */
export interface DisplayRow {
  text: ReactNode;
  /** The action can cost the user the account. */
  isDangerous: boolean;
}

/**
 * The keys are not contract ids, so a token has to be searched for by its `contract_address`.
 */
type MetadataList = Record<string, TokenMetadata>;
type Intl = Pick<IntlShape, 'formatMessage' | 'formatNumber'>;

const PLACES = 8;
/**
 * Token contracts commonly demand a deposit of exactly one yocto with a transfer. Such a deposit
 * is no payment worth a line, so only larger ones are told.
 */
const ONE_YOCTO = 1n;

const danger = { color: Colors.lightRed };
const Bold = chunk(TextStyles.CalloutL);
const DangerBold = chunk(TextStyles.CalloutL, danger);

function findToken(contractId: string, metadataList: MetadataList): ListedToken | undefined {
  const listed = Object.values(metadataList).find(({ contract_address }) => contract_address === contractId);
  // Compares with undefined because 0 decimals are valid. An entry without decimals is passed
  // over, and the default list may still know the token.
  if (listed?.decimals !== undefined) return { symbol: listed.symbol, decimals: listed.decimals };
  return defaultTokenListById.get(contractId);
}

/** Writes the rows in the user's language. */
function createWriter(intl: Intl) {
  // Only plain texts are cleaned. Numbers pass untouched, as plural forms need them, and so do
  // nodes, which the callers here build with this same function.
  const write = (message: MessageDescriptor, values: Record<string, ReactNode> = {}, isDangerous = false) => {
    const safe = Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? withoutControls(value) : value,
    ]);
    return intl.formatMessage(message, {
      ...(Object.fromEntries(safe) as typeof values),
      Bold: isDangerous ? DangerBold : Bold,
    }) as ReactNode;
  };
  /** Writes an amount. One that is too little for the places shows whole: something is no nothing. */
  const amount = (units: bigint, decimals: number) => {
    const short = formatBalance(units, decimals, PLACES);
    // For example, 7 units at 24 decimals come out as '0' with 8 places, so they are written again
    // without that limit.
    const text = short === '0' ? formatBalance(units, decimals) : short;
    return withDecimalSign(intl as IntlShape, text);
  };
  const near = (units: bigint) => ({ amount: amount(units, NEAR_DECIMALS), symbol: TokenSymbol.NEAR });
  // Drops empty parts first, so callers may pass `condition && text`. Positions are counted after
  // that, which keeps a line break from ever standing before the first part that is left.
  const lines = (...parts: ReactNode[]) =>
    parts.filter(Boolean).map((part, index) => (
      <Fragment key={index}>
        {index > 0 && '\n'}
        {part}
      </Fragment>
    ));
  return { write, amount, near, lines };
}

/** An amount among a call's arguments, as contracts read it. */
const readAmount = (value: unknown): bigint | undefined =>
  typeof value === 'string' && /^\+?\d+$/.test(value) ? BigInt(value.replace('+', '')) : undefined;

export function formatFunctionCallAction(
  { methodName, args, deposit }: Extract<ReadAction, { type: 'FunctionCall' }>,
  token: ListedToken | undefined,
  receiverId: string,
  intl: Intl,
): ReactNode {
  const { write, amount, near, lines } = createWriter(intl);
  // The same deposit has two wordings: this one stands under a custom method, and `given` stands
  // under a call that is told in words of its own.
  const attached = deposit > ONE_YOCTO && write(messages.amount, near(deposit));
  // Without a known token the contract id stands in for the symbol.
  const tokenName = token?.symbol ?? receiverId;
  // Undefined if the amount is missing or is not a text of digits, such as a number or '1e6'.
  const units = readAmount(args.amount);
  // The deposit is told as a transfer: beside another amount it might pass for what the user gets.
  const given =
    deposit > ONE_YOCTO && write(messages.ftTransferCall, { ...near(deposit), receiver: receiverId });
  // Any other contract may give a harmless name to what takes the NEAR.
  const isWrapping = receiverId === WRAPPED_NEAR;

  // A `break` leads to the custom method wording at the end. A call that has a known name but
  // lacks what its wording needs thus still shows its contract and the attached NEAR.
  switch (methodName) {
    case 'ft_transfer':
    case 'ft_transfer_call': {
      const { receiver_id: receiver } = args;
      if (typeof receiver !== 'string' || args.amount === undefined) break;
      // With 6 decimals '1500000' becomes 1.5 and the symbol. If the token is unknown, the same
      // amount shows as 1500000 base units of the contract. An amount that can't be read shows as
      // the JSON it came as, also with that wording.
      const sum =
        token && units !== undefined
          ? { amount: amount(units, token.decimals), symbol: token.symbol }
          : {
              amount: String(units ?? JSON.stringify(args.amount)),
              symbol: write(messages.baseUnits, { contract: receiverId }),
            };
      return lines(write(messages.ftTransferCall, { ...sum, receiver }), given);
    }
    case 'storage_deposit':
      // Here even a single yocto is told, as the deposit is the very point of the call.
      if (deposit === 0n) break;
      return write(messages.storageDeposit, { ...near(deposit), receiver: tokenName });
    case 'near_deposit':
      // On any contract but the wrapping one, the call is shown as a custom method with its NEAR
      // amount.
      if (deposit === 0n || !isWrapping) break;
      return write(messages.nearDeposit, { ...near(deposit), receiver: tokenName });
    case 'near_withdraw': {
      if (units === undefined || !isWrapping) break;
      // Wrapped NEAR has the same 24 decimals as NEAR, so no token entry is needed for the amount.
      const sum = { amount: amount(units, NEAR_DECIMALS), symbol: tokenName };
      return lines(write(messages.nearDeposit, { ...sum, receiver: TokenSymbol.NEAR }), given);
    }
  }
  // Fills the `{Amount}` place of the message, line break included. A mint with 2 NEAR attached
  // thus gives three lines: method, contract and amount.
  const details = lines(write(messages.contract, { contract: receiverId }), attached);
  const Amount = (
    <>
      {'\n'}
      {details}
    </>
  );
  return write(messages.functionCall, { methodName, Amount });
}

function formatAction(
  action: ReadAction,
  {
    receiverId,
    metadataList,
    intl,
    ownKey,
  }: {
    receiverId: string;
    metadataList: MetadataList;
    intl: Intl;
    /**
     * Undefined while the wallet's key has not been read, which makes every deletion of a key
     * dangerous.
     */
    ownKey?: string;
  },
): DisplayRow {
  const { write, near, lines } = createWriter(intl);
  const harmless = (text: ReactNode) => ({ text, isDangerous: false });
  // Marks the row as a whole. The bold parts don't learn of it from here, so each `write` of a
  // dangerous row has to be given `true` as well.
  const dangerous = (...parts: ReactNode[]) => ({ text: lines(...parts), isDangerous: true });

  switch (action.type) {
    case 'FunctionCall':
      return harmless(
        formatFunctionCallAction(action, findToken(receiverId, metadataList), receiverId, intl),
      );
    case 'Transfer':
      // Uses the wording of token transfers, with NEAR as the symbol.
      return harmless(write(messages.ftTransferCall, { ...near(action.deposit), receiver: receiverId }));
    case 'Stake':
      return harmless(write(messages.stake, { stake: String(action.stake) }));
    case 'AddKey': {
      const { publicKey, permission } = action;
      // The only access that is marked in red: a key bound to one contract counts as harmless
      // below, whatever its allowance.
      if (permission === 'FullAccess') {
        return dangerous(write(messages.addKey, { publicKey }, true), write(messages.fullAccess, {}, true));
      }
      // Renamed because `receiverId` already means the transaction's receiver. A missing allowance
      // stands for no limit, so it is compared with undefined, and an allowance of 0 is still told
      // as a limit.
      const { receiverId: contract, allowance } = permission;
      return harmless(
        lines(
          write(messages.addKey, { publicKey }),
          write(messages.limitedAccess, { contract }),
          allowance === undefined
            ? write(messages.noAllowance, { symbol: TokenSymbol.NEAR })
            : write(messages.allowance, near(allowance)),
        ),
      );
    }
    case 'DeleteKey': {
      const { publicKey } = action;
      // Until the wallet's own key has been read, any key may be it.
      if (ownKey !== undefined && ownKey !== publicKey)
        return harmless(write(messages.deleteKey, { publicKey }));
      // While the own key is unknown the row is red but gives no reason, as the second line is
      // written only when the key is there.
      return dangerous(
        write(messages.deleteKey, { publicKey }, true),
        ownKey && write(messages.ownKey, {}, true),
      );
    }
    case 'CreateAccount':
      return harmless(write(messages.createAccount));
    case 'DeleteAccount':
      return dangerous(write(messages.deleteAccount, { beneficiaryId: action.beneficiaryId }, true));
    case 'DeployContract': {
      // The code itself is not shown, only its size: [0, 1, 255] becomes "of 3 bytes". The size
      // stays a number so that the message can choose between byte and bytes.
      const code = write(messages.codeSize, { size: action.code.length });
      return dangerous(write(messages.deployContract, { code }, true));
    }
  }
}

/** Nothing for an action that can't be read. Of its whole request nothing is ever signed. */
function tryToRead(action: RequestedAction): ReadAction | undefined {
  try {
    return readAction(action);
  } catch {
    return undefined;
  }
}

/** A row for each action, in the order in which they are carried out. */
export function formatTransactions(
  transactions: readonly RequestedTransaction[],
  metadataList: MetadataList,
  intl: Intl,
  ownKey?: string,
): DisplayRow[] {
  // Joins the rows of all transactions into one flat list. Unreadable actions leave no gap, so a
  // row's position need not match that of its action.
  return transactions.flatMap(({ receiverId, actions }) =>
    actions
      .map(tryToRead)
      .filter((action) => action !== undefined)
      .map((action) => formatAction(action, { receiverId, metadataList, intl, ownKey })),
  );
}

/** The public half of the key that this device signs with; nothing until it has been read. */
function useOwnKey(): string | undefined {
  const [key, setKey] = useState<string>();
  // Reads the key once, on mount. If there is none or the reading fails, the state stays undefined
  // and rows that delete a key remain red.
  useEffect(() => {
    getPrivateKey()
      .then((privateKey) => privateKey && setKey(KeyPair.fromPrivateKey(privateKey).publicKey))
      .catch(() => undefined);
  }, []);
  return key;
}

/** What a request would do, in plain words, and its bare actions for the statistics. */
export function useTransactionRequestFormattedTransactions(transactions: readonly RequestedTransaction[]): {
  formattedTransactions: DisplayRow[];
  /**
   * One list per transaction, taken over as it came: unlike the rows, it keeps actions that can't
   * be read.
   */
  actions: (readonly RequestedAction[])[];
} {
  const intl = useIntl();
  const metadataList = useAppSelector(getTokenMetadataList);
  const ownKey = useOwnKey();
  // Both memos go by the identity of `transactions`, so a caller that builds a new array on each
  // render makes all rows be written anew each time.
  return {
    formattedTransactions: useMemo(
      () => formatTransactions(transactions, metadataList, intl, ownKey),
      [transactions, metadataList, intl, ownKey],
    ),
    actions: useMemo(() => transactions.map(({ actions }) => actions), [transactions]),
  };
}
