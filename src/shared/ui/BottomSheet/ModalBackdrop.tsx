import { Backdrop, type BackdropProps } from './Backdrop';

type Props = Omit<BackdropProps, 'appearsOnIndex' | 'disappearsOnIndex'>;

/** The backdrop of a sheet that covers the screen from its first snap point on. */
export const ModalBackdrop = (props: Props) => (
  <Backdrop {...props} disappearsOnIndex={-1} appearsOnIndex={0} />
);

/** A tap on it leaves the sheet open. */
export const FirmBackdrop = (props: Props) => <ModalBackdrop {...props} pressBehavior="none" />;
