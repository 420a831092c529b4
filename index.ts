import 'expo';
import { registerApp } from './platform/appRegistry';
import { getGalleryPage } from './src/Gallery/getGalleryPage';

registerApp('roziv-wallet', () => getGalleryPage()!);
