import { StyleSheet } from 'react-native';
import { YEARS_OFFERED } from '@/core/dateOptions';
import { useForm } from '@/core/forms/Form';
import { selectFieldValue, selectForm, setFormErrors } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import { AmountField } from '@/ui/forms/AmountField';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { PhoneField } from '@/ui/forms/PhoneField';
import { SlideDown } from '@/ui/forms/SlideDown';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { CardContainer } from '@/ui/page/containers';
import { FormPage } from '@/ui/page/FormPage';
import { P, PrimaryText } from '@/ui/Text';
import { cardShadow } from '@/ui/theme';
import { answerForms, dateOrderError } from './answers';
import { ChoiceField, EmailField, SupportingFields, TextField } from './fields';
import { landlordTexts, shared } from './texts';
import { useRequest } from './useRequest';

type Props = { texts: ReturnType<typeof landlordTexts> };

const form = answerForms.landlord;
const idOf = (suffix: string) => `verify-landlord-${suffix}`;

const styles = StyleSheet.create({
  damage: { gap: 4, marginBottom: 24, padding: 16, boxShadow: cardShadow },
});

const DamageDescription = ({ texts }: Props) => (
  <SlideDown>
    <CardContainer style={styles.damage}>
      <PrimaryText dark>{texts.damageTitle}</PrimaryText>
      <P small>{texts.damageLabel}</P>
      <TextField name="damageDescription" aria-label={texts.damageLabel} multiline numberOfLines={4} />
    </CardContainer>
  </SlideDown>
);

const TenancyMonth = ({ which, title }: { which: 'start' | 'end'; title: string }) => {
  const error = useAppSelector((state) => dateOrderError(selectForm(state, form).values));
  return (
    <MonthYearPicker
      title={title}
      monthName={`${which}Date.month`}
      yearName={`${which}Date.year`}
      isRequired={false}
      pastYearsAmount={YEARS_OFFERED}
      withFuture={which === 'end'}
      error={error}
      monthTestID={idOf(`${which}-month`)}
      yearTestID={idOf(`${which}-year`)}
    />
  );
};

const YesOrNo = ({ texts, name }: Props & { name: 'isNoticed' | 'isAnyRentArrears' | 'isRenterSatisfying' }) => (
  <ChoiceField name={name} label={texts[name]} isRequired idOf={(value) => idOf(`${name}-${value}`)} />
);

const TenancyDetails = ({ texts }: Props) => {
  const isDamaged = useAppSelector((state) => selectFieldValue(state, form, 'isPropertyDamaged') === 'YES');
  return (
    <>
      <AmountField name="rentAmount" label={texts.rentAmount} prefix="£" isRequired testID={idOf('rent-amount')} />
      <TenancyMonth which="start" title={texts.startDate} />
      <TenancyMonth which="end" title={texts.endDate} />
      <YesOrNo texts={texts} name="isNoticed" />
      <YesOrNo texts={texts} name="isAnyRentArrears" />
      <ChoiceField
        name="isPropertyDamaged"
        label={texts.isPropertyDamaged}
        labels={{ ...shared.yesNo, NOT_INSPECTED: texts.notInspected }}
        isRequired
        idOf={(value) => idOf(`isPropertyDamaged-${value.toLowerCase().replace('_', '-')}`)}
      />
      {isDamaged && <DamageDescription texts={texts} />}
      <YesOrNo texts={texts} name="isRenterSatisfying" />
    </>
  );
};

/** Stays enabled after a refused answer, and checks all of it again on each press. */
const Submit = () => {
  const dispatch = useAppDispatch();
  const { submit } = useForm();
  const isIdle = useAppSelector((state) => areAllFilesLoaded(state.fileUpload));
  const submitAfresh = () => {
    dispatch(setFormErrors(form, {}));
    return submit();
  };
  return (
    <SubmitButton
      canSubmitInvalid
      text={CTA.submitReference}
      disabled={!isIdle}
      testID={idOf('submit')}
      onPress={submitAfresh}
    />
  );
};

export const LandlordConfirm = () => {
  const { name, fullName, address } = useRequest();
  const texts = landlordTexts(name, address);
  const isApproved = useAppSelector((state) => selectFieldValue(state, form, 'isApproved') === 'YES');
  useOnMount(() => void Analytics.logEvent('refereeFormLandlordStart'));
  return (
    <FormPage
      title={shared.title(fullName)}
      text={texts.text}
      boldText={address}
      hasBorderBottom={false}
      pageFooter={<Submit />}
    >
      <TextField name="fullName" label={shared.yourName} autoComplete="name" isRequired testID={idOf('name')} />
      <EmailField name="email" label={texts.yourEmail} isRequired testID={idOf('email')} />
      <PhoneField name="phoneNumber" label={shared.yourPhone} autoComplete="tel" isRequired testID={idOf('phone')} />
      <ChoiceField
        name="isApproved"
        label={texts.didRent}
        testID={idOf('is-property-rented')}
        idOf={(value) => `rent-this-property-${value}`}
      />
      {isApproved && <TenancyDetails texts={texts} />}
      <SupportingFields testID={idOf('additional')}>
        <P small>{texts.helpText}</P>
      </SupportingFields>
    </FormPage>
  );
};
