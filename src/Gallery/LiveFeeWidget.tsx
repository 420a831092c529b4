/*
 * Runs the fee widget against a sandbox server whose state can be changed by buttons on the same
 * screen. `SignIn` first asks the sandbox for a wallet and signs in with its phrase; once the
 * store has an account, `Payment` takes over. A button patches the sandbox and, where the app
 * holds a copy of what changed, fetches it again. The widget reports back through callbacks, which
 * fill a short log of events.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { Configurators } from 'src/App/Configurators';
import { createAppComponent } from 'src/App/createAppComponent';
import { signInWithPhrase } from 'src/Authentication/signIn/keySignIn';
import { appApi } from 'src/shared/api/appApi';
import { FRESH } from 'src/shared/api/fresh';
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useMount } from 'src/shared/hooks/useMount';
import { metaActions } from 'src/shared/relayer/metaSlice';
import { useQuoteId } from 'src/shared/relayer/useQuoteId';
import { useAppDispatch, useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { Accessory } from 'src/shared/ui/Accessory';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { transfer } from 'src/testing/createQuote';
import { getRozivAmount } from 'src/utils/amounts';
import { getErrorMessage } from 'src/utils/errorHelpers';
import { getErrorCode } from 'src/utils/nearErrorHelpers';
import { Routes } from './Routes';

/**
 * The quote id that `Payment` reads, the one that `useChoices` renews and the entity sent to the
 * widget must all use this same type, or a renewal would miss the widget on screen.
 */
const TYPE = 'custom_transaction_sequence' as const;

/** Steers the sandbox. */
async function control<Answer>(method: 'POST' | 'PATCH', path: string, body: object): Promise<Answer> {
  // Callers wait for this before they refetch anything, so the sandbox has already answered by
  // then.
  const answer = await fetch(`${buildSettings.apiHost}/control/${path}`, {
    method,
    body: JSON.stringify(body),
  });
  // The body is parsed even where the caller ignores the result, so each of these endpoints has to
  // answer with JSON: an empty body rejects the promise.
  return (await answer.json()) as Answer;
}

/**
 * Success changes nothing in this component. `Screen` replaces it as soon as the store has an
 * account id; only a failure, of the request or of the sign-in, is shown here.
 */
function SignIn() {
  const store = useAppStore();
  const [error, setError] = useState<string>();
  useMount(() => {
    const balances = { ROZIV: '1250.75', NEAR: '3' };
    control<{ phrase: string }>('POST', 'wallets', { balances })
      .then(({ phrase }) => signInWithPhrase(store, phrase, { keep: 'after' }))
      .catch((failure) => setError(getErrorMessage(failure)));
  });
  return <TextStyles.BodyM style={styles.top}>{error ?? 'Signing in ...'}</TextStyles.BodyM>;
}

/**
 * Each key in `options` is a button's label as well as its React key. The promise a choice returns
 * is not awaited.
 */
interface ChoiceProps {
  title: string;
  options: Record<string, () => Promise<unknown>>;
}

const Choice = ({ title, options }: ChoiceProps) => (
  <View style={styles.choice}>
    <TextStyles.Footnote style={styles.title}>{title}</TextStyles.Footnote>
    {Object.entries(options).map(([name, choose]) => (
      <Button key={name} size={ButtonSize.SMALL} color={ButtonColor.SEMIWHITE} onPress={() => void choose()}>
        {name}
      </Button>
    ))}
  </View>
);

/**
 * Builds the button groups as title, then label, then handler. `own`, `run` and `show` return
 * functions, so building the table sends nothing; the requests start on a press.
 */
function useChoices(accountId: string) {
  const dispatch = useAppDispatch();
  const fetchBalance = useFetchBalance();
  // The patch has to finish before the balance is fetched, or the app could read the old amount
  // back.
  const own = (ROZIV: string) => async () => {
    await control('PATCH', `balances/${accountId}`, { ROZIV });
    await fetchBalance();
  };
  // Both fields are cleared before the given one is applied, so settings don't add up: `run({
  // failAt: 1 })` sends `failAt: 1, holdAt: null`, which also ends an earlier hold, and `run({})`
  // clears both.
  const run = (settings: { failAt?: number; holdAt?: number }) => () =>
    control('PATCH', 'relayer', { failAt: null, holdAt: null, ...settings });
  // At most one of the two flags is on. `show('feature_meta_txns_compact')` sends true for that
  // flag and null for the discounts one; `show()` sends null for both.
  const show = (flag?: string) => async () => {
    const none = { feature_meta_txns_compact: null, feature_meta_txns_discounts: null };
    await control('PATCH', 'flags', { ...none, ...(flag && { [flag]: true }) });
    const request = { 'wallet.user_has_telegram_app': false };
    // The order matters: the flags are changed on the server, then the configuration is fetched,
    // and the quote id is renewed last. The id is the widget's key, so a new one mounts the widget
    // afresh with the new configuration already requested and answered.
    await dispatch(appApi.endpoints.getConfig.initiate(request, FRESH));
    dispatch(metaActions.regenerateId(TYPE));
  };
  return {
    Balance: { 'is 5': own('5'), 'is 10.5': own('10.5'), 'is 1250': own('1250') },
    'The payment': { succeeds: run({}), 'fails at 1': run({ failAt: 1 }), waits: run({ holdAt: 1 }) },
    Widget: {
      full: show(),
      compact: show('feature_meta_txns_compact'),
      promo: show('feature_meta_txns_discounts'),
    },
  };
}

function Payment({ accountId }: { accountId: string }) {
  const dispatch = useAppDispatch();
  const { id, regenerateId: regenerateQuoteId } = useQuoteId(TYPE);
  const balance = useAppSelector(getFormattedAvailableRozivBalance);
  const fetchBalance = useFetchBalance();
  const [events, setEvents] = useState<string[]>([]);
  const choices = useChoices(accountId);

  // Each amount becomes one transfer in the sequence.
  const [amounts, setAmounts] = useState(['9.7']);
  const send = (amount: string) =>
    transfer({ receiver_id: 'maya.roziv.near', amount: getRozivAmount(amount).toString() });
  // Both choices add up to 9.7, as 5 + 4.7 does, so only the number of transactions differs. They
  // are async just to fit `Choice`, which expects promises.
  const parts = {
    'one part': async () => setAmounts(['9.7']),
    'two parts': async () => setAmounts(['5', '4.7']),
  };
  // Each logged event renders this component again. The memo keeps `configs` and `callbacks` the
  // same objects through those renders.
  const { configs, callbacks } = useMemo(() => {
    // The updater form is needed because the memoised callbacks would otherwise append to the list
    // as it was when they were made. Only the last eight entries stay: a ninth pushes out the
    // first.
    const note = (text: string) => setEvents((before) => [...before, text].slice(-8));
    const finish = (text: string) => {
      note(text);
      void fetchBalance();
    };
    return {
      configs: { regenerateQuoteId },
      callbacks: {
        onTransactionStarted: () => note('started'),
        onTransactionCompleted: ({ position }: { position: number }) => note(`${position} completed`),
        onTransactionFailed: ({ position }: { position: number }) => note(`${position} failed`),
        // The new id changes the widget's key, so it starts over, ready for another payment. After
        // a failure the id is kept, and the widget stays mounted with its state.
        onTransactionsCompleted: () => {
          finish('paid');
          regenerateQuoteId();
        },
        // Without an error code the log shows the error as text, which is "undefined" when no
        // error was passed.
        onTransactionsFailed: (error?: unknown) => finish(`failed: ${getErrorCode(error) ?? String(error)}`),
      },
    };
  }, [fetchBalance, regenerateQuoteId]);

  useEffect(() => {
    void dispatch(getTokensPrice());
  }, [dispatch]);

  return (
    <>
      <View style={styles.top}>
        <TextStyles.Footnote style={styles.account}>{accountId}</TextStyles.Footnote>
        <TextStyles.TitleS testID="balance">{balance}</TextStyles.TitleS>
        {Object.entries(choices).map(([title, options]) => (
          <Choice key={title} title={title} options={options} />
        ))}
        <Choice title="Sent in" options={parts} />
        <TextStyles.Footnote testID="events">{events.join(', ')}</TextStyles.Footnote>
      </View>
      <Accessory.View>
        <FeeableAction
          key={id}
          id={id}
          entity={{ type: TYPE, transactions: amounts.map(send) }}
          configs={configs}
          callbacks={callbacks}
        />
      </Accessory.View>
    </>
  );
}

/**
 * The account id in the store is the only switch between the two views, so signing in needs no
 * navigation.
 */
function Screen() {
  const accountId = useAccount()?.account_id;
  return <View style={styles.screen}>{accountId ? <Payment accountId={accountId} /> : <SignIn />}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  top: { flex: 1, padding: rem(16), gap: rem(12) },
  choice: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  account: { color: Colors.white60 },
  title: { color: Colors.white60, width: rem(80) },
});

export default createAppComponent(() => (
  <>
    <Configurators />
    <Routes page={Screen} others={['TopUp', 'AboutPromoDiscounts']} />
  </>
));
