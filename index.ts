import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Gallery } from './src/Gallery/Gallery';

registerRootComponent(() =>
  createElement(Gallery, { page: new URLSearchParams(window.location.search).get('gallery') ?? '' }),
);
