import { useWindowDimensions } from 'react-native';
import { NestedWrapper } from '@/ui/forms/NestedWrapper';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { rentalPreferences as texts } from '../texts';
import { Notes, PreferencesField, YesNo, getQuantity, mustChoose, useAnswer } from './fields';

const children = getQuantity(5, 'children');
const bedrooms = getQuantity(6, 'bedrooms');
const furnishOptions = [
  { value: 'Furnished', label: texts.furnished.furnished, testID: 'home-furnished' },
  { value: 'Unfurnished', label: texts.furnished.unfurnished, testID: 'home-unfurnished' },
  { value: "Don't mind", label: texts.furnished.dontMind, testID: "home-don't-mind" },
];

/** The questions for a renter who is still looking. */
export const Preferences = () => {
  const { width } = useWindowDimensions();
  const hasPets = useAnswer('pets');
  const hasChildren = useAnswer('children.have');
  const hasRequirements = useAnswer('accessibilityRequirements.have');
  return (
    <>
      <YesNo name="smoking" title={texts.smokeTitle} id="smoke" />
      <YesNo name="pets" title={texts.petsTitle} id="pets" />
      {hasPets && <Notes name="describeYourPets" label={texts.petsDescription} />}
      <YesNo name="children.have" title={texts.childrenTitle} id="children" />
      {hasChildren && (
        <NestedWrapper>
          <PreferencesField
            name="children.amount"
            control={RadioButtonsGroup}
            checks={mustChoose}
            title={texts.howManyTitle}
            isRequired
            options={children}
            btnHeight={50}
            mb={0}
          />
        </NestedWrapper>
      )}
      <PreferencesField
        name="bedrooms"
        control={RadioButtonsGroup}
        title={texts.bedroomsTitle}
        isRequired
        options={bedrooms}
        minWidth={width > 450 ? undefined : 105}
        mb={24}
      />
      <PreferencesField
        name="furnish"
        control={RadioButtonsGroup}
        title={texts.furnishedTitle}
        options={furnishOptions}
        mb={24}
      />
      <YesNo
        name="accessibilityRequirements.have"
        title={texts.accessibilityTitle}
        id="requirements"
        isRequired={false}
      />
      {hasRequirements && <Notes name="accessibilityRequirements.comment" label={texts.textAreaLabel} />}
    </>
  );
};
