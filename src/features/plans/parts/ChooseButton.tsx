import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FlowStart, FlowType } from '@/state/shared/plans/constants';
import { billPath } from '@/state/shared/plans/paths';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { takeStandard } from '../actions';
import { logReviewPaidPlans, logViewItem } from '../events';
import { standardTerms } from '../rules';
import type { Offer } from '../rules';
import { chooser as texts } from '../texts';
import { Point } from './rows';

const styles = StyleSheet.create({ list: { alignSelf: 'stretch', gap: 8 } });

const Terms = ({ title, lines, isMissing }: { title: string; lines: string[]; isMissing?: boolean }) =>
  lines.length > 0 && (
    <View style={styles.list}>
      <P bold>{title}</P>
      {lines.map((line) => (
        <Point key={line} text={line} isMissing={isMissing} />
      ))}
    </View>
  );

type Props = {
  product: Offer;
  text: string;
  startNav: FlowStart;
  flowType: FlowType;
  /** The renter picked Standard, but wants to see the paid plans after all. */
  onReviewPaid: () => void;
};

/** Opens the billing page of a paid plan. Standard is ordered from a dialog that says what it lacks. */
export const ChooseButton = ({ product, text, startNav, flowType, onReviewPaid }: Props) => {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const { included, notIncluded } = standardTerms(useAppSelector((state) => state.dovrelGrow.firebaseSubTextData));
  const choose = () => {
    logViewItem(product.code);
    if (product.code === 'STD') setAsking(true);
    else dispatch(push(billPath(startNav, flowType, product.code)));
  };
  const reviewPaid = () => {
    logReviewPaidPlans();
    setAsking(false);
    onReviewPaid();
  };
  return (
    <>
      <Button text={text} onPress={choose} />
      <PictureDialog
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        title={texts.standardTitle}
        buttons={[
          { text: texts.takeStandard, onPress: () => dispatch(takeStandard(product)) },
          { text: texts.reviewPaid, onPress: reviewPaid },
        ]}
      >
        <Terms title={texts.included} lines={included} />
        <Terms title={texts.notIncluded} lines={notIncluded} isMissing />
      </PictureDialog>
    </>
  );
};
