/*
 * Asks whether the renter has rented and whether they own a home, and decides where a saved answer
 * leads. Questions loads the passport statuses first, because a landlord reference that is under
 * way forbids a "no" to renting. On success, goOn opens a success page, hands over to onFirstRent
 * or closes the dialog.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { sections } from '@/core/domain/successPages';
import { Field } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { ItemDialog } from '@/features/evidence/shared/ItemDialog';
import { submitLivingSituation } from '@/state/shared/rent/actions';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';
import type { LivingSituation } from '@/state/types/rentRecords';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { Loadable } from '@/ui/loading/Loadable';
import { PrimaryText } from '@/ui/Text';
import { initialAnswers, isLandlordInProgress } from '../rules';
import { livingSituation as texts } from '../texts';

const form = formName<LivingSituation>('livingSituationForm');

/**
 * Compares with false exactly, so an unanswered question (null) passes this check.
 */
const mustKeepRenting = [(renter: unknown) => renter === false && errors.errorRemoveLandlord];

type QuestionProps = { name: keyof LivingSituation; label: string; id: string; checks?: typeof mustKeepRenting };

/**
 * The id is taken out of the props so that just name, label and checks reach Field; "rented"
 * yields the test IDs "rented-yes" and "rented-no".
 */
const Question = ({ id, ...field }: QuestionProps) => (
  <View style={{ gap: 14, marginBottom: 12 }}>
    <PrimaryText dark>{field.label}</PrimaryText>
    <Field
      {...field}
      control={RadioGroup}
      withoutTitle
      hasTopMargin={false}
      isTouchedOnEdit
      options={[
        { value: true, label: CTA.yes, testID: `${id}-yes` },
        { value: false, label: CTA.no, testID: `${id}-no` },
      ]}
    />
  </View>
);

const Questions = () => {
  // A renter with a landlord reference can't say that they have not rented.
  const statuses = useLoad(loadPassportStatuses, true);
  const landlord = useAppSelector((state) => state.statuses.passport.landlordReferenceState.status);
  // NO, HOMEOWNER, NOT_RENT and an undefined status leave the question unchecked; with any other
  // status, "no" is an error.
  const checks = isLandlordInProgress(landlord) ? mustKeepRenting : undefined;
  return (
    <Loadable {...statuses}>
      <Question name="renter" label={texts.hasRented} id="rented" checks={checks} />
      <Question name="homeowner" label={texts.isHomeowner} id="homeowner" />
    </Loadable>
  );
};

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Called in place of `onClose` when the first answer is that the renter rents. */
  onFirstRent: () => void;
};

export const LivingSituationDialog = ({ isVisible, onClose, onFirstRent }: Props) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Answers not yet saved open as null. Saved ones with renter still null open as yes and no with
  // isSuggestion set, which is passed on as canSaveUnchanged.
  const { answers, isSuggestion } = initialAnswers(useAppSelector((state) => state.livingSituation.data));

  const goOn = ({ notRenting }: { notRenting: boolean }) => {
    if (notRenting) return dispatch(push('/success/confirm', { currentStep: sections.RENT, section: 'rent_payments' }));
    // Read from the store at call time, since a value selected during render could predate the
    // save. If both answers were null before, this was the first answer: onFirstRent runs and
    // onClose doesn't, so the caller must switch dialogs itself.
    const { renter, homeowner } = store.getState().livingSituation.previousSituation;
    return renter === null && homeowner === null ? onFirstRent() : onClose();
  };

  return (
    <ItemDialog
      title={texts.title}
      isVisible={isVisible}
      onClose={onClose}
      saveTestID="living_situation_save_button"
      canSaveUnchanged={isSuggestion}
      form={{
        name: form,
        initial: answers,
        onSubmit: (values: LivingSituation) => dispatch(submitLivingSituation(values)),
        onSuccess: goOn,
      }}
    >
      <Questions />
    </ItemDialog>
  );
};
