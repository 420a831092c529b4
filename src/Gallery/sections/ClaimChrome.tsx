import BottomSheet from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getClaimAllBottomSheetOptions } from 'src/ClaimAll/utils/getClaimAllBottomSheetOptions';
import { rem, TextStyles } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { Page, Shelf } from '../Shelf';

const stages = {
  'before the claim': { isSuccess: false, isLoading: false },
  'while the claim runs': { isSuccess: false, isLoading: true },
  'after the claim': { isSuccess: true, isLoading: false },
};
type Stage = keyof typeof stages;

/** The claim sheet's frame in each stage, and the loader. */
export default function ClaimChrome() {
  const [stage, setStage] = useState<Stage>();
  return (
    <>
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
            <TastyButton key={name} onPress={() => setStage(name)} testID={name}>
              {name}
            </TastyButton>
          ))}
        </Shelf>
      </Page>
      {stage && (
        <BottomSheet
          {...getClaimAllBottomSheetOptions(stages[stage], rem(44))}
          onClose={() => setStage(undefined)}
        >
          <TextStyles.TitleS style={styles.title}>{stage}</TextStyles.TitleS>
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  loaders: { flexDirection: 'row', alignItems: 'center', gap: rem(24) },
  title: { padding: rem(24), textAlign: 'center' },
});
