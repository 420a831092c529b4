import { fireEvent, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { TopUpButton } from './TopUpButton';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';

test('a logo keeps the size that its first load tells', () => {
  const store = createWalletStore({});
  const draw = (logo: string) => (
    <Provider store={store}>
      <Phone>
        <TopUpButton provider={{ symbol: 'ROZIV', provider: 'Lumapay', url: '', logo }} onPress={jest.fn()} />
      </Phone>
    </Provider>
  );
  const { container, rerender } = render(draw('first.png'));
  const load = (naturalWidth: number, naturalHeight: number) => {
    const picture = container.querySelector('img')!;
    Object.defineProperties(picture, {
      naturalWidth: { value: naturalWidth, configurable: true },
      naturalHeight: { value: naturalHeight, configurable: true },
    });
    fireEvent.load(picture);
    const { width, height } = picture.parentElement!.style;
    return [width, height];
  };
  expect(load(300, 54)).toEqual(['100px', '18px']);
  // As on iPhones, which load it anew for the size of its view.
  expect(load(200, 36)).toEqual(['100px', '18px']);
  rerender(draw('second.png'));
  expect(load(240, 60)).toEqual(['80px', '20px']);
});
