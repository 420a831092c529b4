/*
 * Checks what PageView puts behind the picture: its own light colour when there is none, and no
 * colour while one is loading.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Phone } from 'src/testing/Phone';
import { PageView } from './PageView';

test.each([
  ['without a picture has a light panel in its place', undefined, 'rgb(184, 201, 200)'],
  ['shows none while its picture loads', 'https://pictures.example/page.webp', 'rgba(0, 0, 0, 0)'],
])('a page %s', (_, image, colour) => {
  const page = { id: 1, title: 'Steps', content: 'They count', image };
  render(
    <Provider store={createWalletStore({})}>
      <PageView page={page} isAnimated={false} isLastPageRead={false} />
    </Provider>,
    { wrapper: Phone },
  );
  // Both branches of the page carry the same test id, so one query finds either the picture or the
  // panel.
  expect(getComputedStyle(screen.getByTestId('imageLesson')).backgroundColor).toBe(colour);
});
