import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PageView } from './PageView';

const store = configureStore({ reducer: { config: () => ({ features: {} }) } });
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test.each([
  ['without a picture has a light panel in its place', undefined, 'rgb(184, 201, 200)'],
  ['shows none while its picture loads', 'https://pictures.example/page.webp', 'rgba(0, 0, 0, 0)'],
])('a page %s', (_, image, colour) => {
  const page = { id: 1, title: 'Steps', content: 'They count', image };
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <SafeAreaProvider initialMetrics={metrics}>
          <PageView page={page} isAnimated={false} isLastPageRead={false} />
        </SafeAreaProvider>
      </IntlProvider>
    </Provider>,
  );
  expect(getComputedStyle(screen.getByTestId('imageLesson')).backgroundColor).toBe(colour);
});
