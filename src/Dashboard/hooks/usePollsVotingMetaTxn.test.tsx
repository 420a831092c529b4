import type * as Testing from '@testing-library/react';
import { Provider } from 'react-redux';
import { ToastContext } from 'libs/toasts/ToastContext';
import { ToastController } from 'libs/toasts';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import type { QuoteViewProps } from 'src/shared/ui/FeeableAction/types';
import { Phone } from 'src/testing/Phone';
import { startWallet } from 'src/testing/startWallet';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { getPoll, getPolls } from '../store/polls/pollRequests';
import { usePollById } from './polls/usePollById';
import { usePollsVotingMetaTxn } from './usePollsVotingMetaTxn';

let view: QuoteViewProps | undefined;
jest.mock('src/shared/ui/FeeableAction/Quote/QuoteView', () => ({
  QuoteView(props: QuoteViewProps) {
    view = props;
    return null;
  },
}));

process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

it('never pays a vote’s old price once the screen knows the new one', async () => {
  const { sandbox, store, control } = await startWallet();
  const { act, cleanup, render, waitFor }: typeof Testing = await import('@testing-library/react');
  try {
    store.dispatch(balanceActions.setBalancesLoaded());
    await control('PATCH relayer', { delayMs: 50, ttlSec: 600 });
    const { data: list } = await store.dispatch(getPolls()).unwrap();
    const { id } = list!.polls![0]!;
    const { near_account_address: fund } = (await store.dispatch(getPoll({ id })).unwrap()).data!.poll!;
    const ends: string[] = [];
    const Vote = () => {
      const { poll } = usePollById(id);
      const onEnd = (end: string) => void ends.push(end);
      return usePollsVotingMetaTxn({
        poll,
        option: poll?.options[0],
        onStart: () => undefined,
        onEnd,
      }).render();
    };
    render(
      <Provider store={store}>
        <Phone>
          <ToastContext value={new ToastController()}>
            <Vote />
          </ToastContext>
        </Phone>
      </Provider>,
    );
    const swipe = async () => {
      await waitFor(() =>
        expect(view).toMatchObject({ loading: false, quote: expect.anything() as unknown }),
      );
      act(() => view!.onSwipe());
    };

    await waitFor(() => expect(view).toMatchObject({ loading: false }));
    const price = { human: '7', roziv: '7000000000000000000' };
    await control(`PATCH polls/${id}`, { required_roziv: price });
    await swipe();
    await waitFor(() => expect(ends).toEqual(['unknown']));
    expect(transfersTo(sandbox.world, fund)).toEqual([]);

    await swipe();
    await waitFor(() => expect(ends).toEqual(['unknown', 'done']));
    expect(transfersTo(sandbox.world, fund).map(({ amount }) => String(amount))).toEqual([price.roziv]);
  } finally {
    cleanup();
    sandbox.close();
  }
});
