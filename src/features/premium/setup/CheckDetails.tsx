/*
 * Builds the parts of the credit check form that show personal details and addresses. `detailsOf`
 * turns the user into a list that `ConfirmAndCheck` uses twice: to enable its button and, through
 * `PersonRows`, to show the rows. A row marked as missing therefore always goes with a disabled
 * button. `AddressRows` reads the addresses from the store itself. Nothing is edited in place: the
 * rows lead to other screens, and those for addresses are told to return to the check.
 */
import { useState } from 'react';
import type { IconName } from '@/assets/icons/glyphs';
import { formatDateDashToMonthYear } from '@/core/dates';
import { addressToString } from '@/core/domain/formatAddress';
import { describeUser, detailLabels } from '@/core/domain/personalDetails';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { isNameLocked, RtrNameWarningDialog } from '@/features/account/shared/RtrNameWarningDialog';
import { validateAddressHistory } from '@/features/address-history/shared/rules';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { Note } from '../parts/Note';
import { Group } from '../parts/Group';
import { Row, RowCard } from '../parts/rows';
import { ToneIcon } from '../parts/tones';
import { CHECK_PATH, toDay } from './rules';
import { check as texts } from './texts';

/**
 * An empty `value` is the mark of a missing detail. `label` is also the React key and is how
 * `PersonRows` recognises the name.
 */
type Detail = { label: string; value: string; icon: IconName; editPath: string };

/** The details that the check needs. A missing one has an empty value. */
export const detailsOf = (user: RootState['auth']['user']): Detail[] => {
  const { fullName, dateOfBirth, phone, nationality } = describeUser(user);
  // Needs both parts: with a first name but no last name the result is empty, whatever `fullName`
  // holds, so the row asks for the name.
  const name = user.firstName && user.lastName ? fullName : '';
  // An invalid date counts as missing and is not shown.
  const born = dateOfBirth.isValidValue ? dateOfBirth.value : '';
  return [
    { label: detailLabels.name, value: name, icon: 'user', editPath: '/account/settings/edit/full-name' },
    { label: detailLabels.dateOfBirth, value: born, icon: 'calendar_budget', editPath: '/account/settings/edit/dob' },
    { label: detailLabels.phone, value: phone, icon: 'phone', editPath: '/account/settings/edit/phone' },
    {
      label: detailLabels.nationality,
      value: nationality,
      icon: 'nav-passport-empty',
      editPath: '/account/settings/edit/nationality',
    },
  ];
};

export const PersonRows = ({ details }: { details: Detail[] }) => {
  // While the name is locked, its row gets an `onPress` that opens the warning in place of the
  // `href` to the editor. The other rows keep their links.
  const isLocked = useAppSelector(isNameLocked);
  const [isWarning, setWarning] = useState(false);
  return (
    <Group title={texts.aboutYou}>
      <RowCard>
        {details.map(({ label, value, icon, editPath }) => (
          <Row
            key={label}
            title={label}
            text={value || texts.missing}
            start={<ToneIcon icon={icon} tone={value ? 'neutral' : 'watch'} />}
            {...(isLocked && label === detailLabels.name ? { onPress: () => setWarning(true) } : { href: editPath })}
          />
        ))}
      </RowCard>
      <RtrNameWarningDialog isVisible={isWarning} closeDialog={() => setWarning(false)} />
    </Group>
  );
};

/**
 * Sent along with both address routes, so that editing and adding alike know to come back to the
 * check.
 */
const returnHere = { backToRTFlowURL: CHECK_PATH };

/**
 * Also used by `Problem` in `ConfirmAndCheck`, so both ways into the editor return to the same
 * place.
 */
export const editAddress = (addressId: string) =>
  push(path('/address-history/edit/:addressId', { addressId }), returnHere);

export const AddressRows = () => {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const { confirmAdd } = useCreditCheckGuard();
  // Waits for `confirmAdd` and opens the address search only if it gives a truthy result;
  // otherwise the user stays here.
  const add = async () => (await confirmAdd()) && dispatch(push('/address-history/search', returnHere));
  // The first address gets the home icon, as index 0 is falsy. The note about a short history
  // needs at least one address, since an empty list already has its highlighted row for adding
  // one. It does not block the check.
  return (
    <Group title={texts.addresses}>
      <RowCard>
        {addresses.map((address, index) => {
          // Can be empty. The `filter` below then drops the second line, so the row shows the town
          // and postcode with no stray line break after them.
          const date = formatDateDashToMonthYear(toDay(address.startDate));
          return (
            <Row
              key={address.id}
              title={addressToString(address, ['line1', 'line2', 'line3'])}
              text={[addressToString(address, ['town', 'postCode']), date && texts.since(date)]
                .filter(Boolean)
                .join('\n')}
              start={<ToneIcon icon={index ? 'location' : 'nav-home'} />}
              onPress={() => dispatch(editAddress(address.id))}
            />
          );
        })}
        <Row
          title={addresses.length ? texts.addAnother : texts.addAddress}
          start={<ToneIcon icon="plus" tone={addresses.length ? 'neutral' : 'watch'} />}
          onPress={add}
        />
      </RowCard>
      {addresses.length > 0 && !validateAddressHistory(addresses) && <Note text={texts.shortHistory} />}
    </Group>
  );
};
