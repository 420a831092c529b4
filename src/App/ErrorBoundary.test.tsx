import { render, screen } from '@testing-library/react';
import { crashReporter } from 'platform/crashReporter';
import { readJournal } from 'platform/journal';
import { ErrorBoundary } from './ErrorBoundary';

it('names the component that failed and draws the app again, also after a failure of its first screen', async () => {
  let isBroken = true;
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(crashReporter, 'notify').mockImplementation(() => void (isBroken = false));
  const Balance = () => {
    if (isBroken) throw new Error('No balance');
    return <p>Wallet</p>;
  };
  render(<Balance />, { wrapper: ErrorBoundary });
  expect(await screen.findByText('Wallet')).toBeTruthy();
  const events = readJournal().filter(({ call }) => call === 'logEvent');
  expect(events.map(({ details }) => details)).toEqual([
    { name: 'app_render_error', params: { componentName: 'Balance' } },
  ]);
});
