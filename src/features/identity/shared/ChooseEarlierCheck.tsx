import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { goBack, replace } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { Redirect } from '@/ui/Routes';
import { getIDNowVerifications } from '../api';
import { EarlierCheckCard } from '../parts/EarlierCheckCard';
import { chooseIdVerification as texts } from '../texts';
import { formatList } from './formatList';
import type { EarlierCheck } from './formatList';

type Props = {
  /** Where a new check starts. A renter without an earlier one goes straight there. */
  newCheckPath: string;
  onContinue: (check: EarlierCheck) => unknown;
};

const styles = StyleSheet.create({
  list: { gap: 12, marginTop: 24, marginBottom: 12 },
  add: { alignSelf: 'center', width: 'auto' },
});

const loadChecks = async () => formatList(texts, (await getIDNowVerifications()).idnowVerifications ?? []);

/** The page on which the renter reuses a photo ID that the vendor has already checked. */
export const ChooseEarlierCheck = ({ newCheckPath, onContinue }: Props) => {
  const dispatch = useAppDispatch();
  const { value: checks, isLoading, error = '', execute } = useAsync(loadChecks);
  const [selected, setSelected] = useState<EarlierCheck>();
  if (checks?.length === 0) return <Redirect to={newCheckPath} />;
  return (
    <StepPage
      header={{ withHelp: false, onLeftBtnPress: () => dispatch(goBack(1, LEASECARD_TAB)) }}
      pageContent={{ title: texts.title, text: checks && texts.text }}
      pageFooter={<Button text={CTA.continue} disabled={!selected} onPress={() => selected && onContinue(selected)} />}
    >
      <Loadable isLoading={isLoading} error={error} onRetry={execute}>
        <View style={styles.list}>
          {checks?.map((check) => (
            <EarlierCheckCard
              key={check.id}
              check={check}
              isSelected={check === selected}
              onPress={() => setSelected(check === selected ? undefined : check)}
            />
          ))}
        </View>
      </Loadable>
      {!isLoading && (
        <Button
          type="tertiary"
          height="medium"
          fontSize={14}
          icon="add-circle-outline"
          text={texts.addAnother}
          onPress={() => dispatch(replace(newCheckPath))}
          style={styles.add}
        />
      )}
    </StepPage>
  );
};
