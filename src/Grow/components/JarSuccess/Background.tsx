/*
 * Fills the backdrop of the jar success screen with a bundled picture.
 */
import picture from 'assets/images/grow/jar_success_bg.webp';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';

export const Background = () => <BackgroundImage source={picture} />;
