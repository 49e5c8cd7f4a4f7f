import { useState } from 'react';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Section } from '@/ui/forms/rows/Section';
import { AccountItem } from '@/ui/forms/rows/SectionItem';
import { RtrNameWarningDialog, isNameLocked } from '../shared/RtrNameWarningDialog';
import { accountSettings as texts } from '../texts';
import { userAccountData } from '../userData';

type Props = {
  /** Set if the addresses failed to load. */
  onRetryAddresses?: () => unknown;
};

export const PersonalDetails = ({ onRetryAddresses }: Props) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.auth.user);
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const isLocked = useAppSelector(isNameLocked);
  const [isWarningVisible, setWarningVisible] = useState(false);
  const { name, email, phone, dob, nationality, addressHistory } = userAccountData(user, addresses);

  const open = (path: string) => () => dispatch(push(path));
  const editName = isLocked ? () => setWarningVisible(true) : open('/account/settings/edit/full-name');
  const addressRow = onRetryAddresses
    ? { title: CTA.tryAgain, subTitle: texts.addressesFailed, isFailed: true, onPress: onRetryAddresses }
    : { ...addressHistory, onPress: open('/account/settings/edit/addressHistory') };
  return (
    <Section title={texts.accountDetails} titleTestID="settings-account-details-title">
      <AccountItem testID="settings-name" label={texts.name} title={name} onPress={editName} />
      <AccountItem testID="settings-email" label={texts.email} title={email} disabled />
      <AccountItem
        testID="settings-phone"
        label={texts.phone}
        {...phone}
        onPress={open('/account/settings/edit/phone?redirectTo=accountPage')}
      />
      <AccountItem testID="settings-birthday" label={texts.DOB} {...dob} onPress={open('/account/settings/edit/dob')} />
      <AccountItem
        testID="settings-nationality"
        label={texts.nationality}
        {...nationality}
        onPress={open('/account/settings/edit/nationality')}
      />
      <AccountItem testID="settings-address-history" label={texts.addressHistory} {...addressRow} />
      <RtrNameWarningDialog isVisible={isWarningVisible} closeDialog={() => setWarningVisible(false)} />
    </Section>
  );
};
