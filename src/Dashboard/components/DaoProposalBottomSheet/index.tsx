import { useRef } from 'react';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { BottomSheetBackground } from '../Vote/Proposal/BottomSheetBackground';
import { BottomSheetContent } from './BottomSheetContent';

interface Props {
  /** The proposal, in HTML. */
  content: string;
  link: string;
  /** The user has confirmed to have read it. Whoever pulls the sheet down leaves the screen. */
  onClose: () => void;
}

export function DaoProposalBottomSheet({ content, link, onClose }: Props) {
  const { goBack } = useAppNavigation();
  const sheet = useRef<MountedSheetHandle>(null);
  const isConfirmed = useRef(false);
  return (
    <MountedSheet
      ref={sheet}
      hasFirmBackdrop
      backgroundComponent={BottomSheetBackground}
      onClose={() => (isConfirmed.current ? onClose() : goBack())}
    >
      <BottomSheetContent
        content={content}
        link={link}
        onClose={() => {
          isConfirmed.current = true;
          sheet.current?.close();
        }}
      />
    </MountedSheet>
  );
}
