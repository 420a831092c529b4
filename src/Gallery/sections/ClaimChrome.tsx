/*
 * Opens an empty claim sheet in a chosen stage, and shows the loader at several sizes. A press
 * writes the stage's two flags to a store made for this page and then sets the local `stage`,
 * which mounts the sheet. Closing the sheet clears `stage` again, so the same button can reopen
 * it.
 */
import BottomSheet from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { useClaimAllBottomSheetOptions } from 'src/ClaimAll/hooks/useClaimAllBottomSheetOptions';
import { claimAllActions } from 'src/ClaimAll/store';
import { rem, TextStyles } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { createWalletStore } from 'src/testing/createWalletStore';
import { Page, Shelf } from '../Shelf';

/**
 * The keys serve as button labels, test ids and the sheet's title. An entry added here gets its
 * button by itself.
 */
const stages = {
  'before the claim': { isSuccess: false, isLoading: false },
  'while the claim runs': { isSuccess: false, isLoading: true },
  'after the claim': { isSuccess: true, isLoading: false },
};
type Stage = keyof typeof stages;

/** The claim sheet's frame in each stage, and the loader. */
export default function ClaimChrome() {
  // The initialiser runs once per mount, so later renders keep the same store and its flags.
  const [store] = useState(() => createWalletStore({}));
  const [stage, setStage] = useState<Stage>();

  // Both flags are in the store before the sheet is asked for, so it doesn't open with those of
  // the previous stage.
  const open = (name: Stage) => {
    store.dispatch(claimAllActions.setIsClaimAllSuccess(stages[name].isSuccess));
    store.dispatch(claimAllActions.setIsClaimAllLoading(stages[name].isLoading));
    setStage(name);
  };

  return (
    <Provider store={store}>
      <Page>
        <Shelf title="loading">
          <View style={styles.loaders}>
            <Loading size={32} />
            <Loading size={70} />
            <Loading />
          </View>
        </Shelf>
        <Shelf title="claim sheet">
          {(Object.keys(stages) as Stage[]).map((name) => (
            <TastyButton key={name} onPress={() => open(name)} testID={name}>
              {name}
            </TastyButton>
          ))}
        </Shelf>
      </Page>
      {stage && <Sheet title={stage} onClose={() => setStage(undefined)} />}
    </Provider>
  );
}

/**
 * A component of its own because the hook needs the store from the `Provider` that `ClaimChrome`
 * renders, and so can't be called in `ClaimChrome` itself.
 */
const Sheet = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <BottomSheet {...useClaimAllBottomSheetOptions()} onClose={onClose}>
    <TextStyles.TitleS style={styles.title}>{title}</TextStyles.TitleS>
  </BottomSheet>
);

const styles = StyleSheet.create({
  loaders: { flexDirection: 'row', alignItems: 'center', gap: rem(24) },
  title: { padding: rem(24), textAlign: 'center' },
});
