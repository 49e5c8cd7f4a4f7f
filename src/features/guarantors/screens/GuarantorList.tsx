import { useState } from 'react';
import { View } from 'react-native';
import logo from '@/assets/pictures/connect/rent-guarantor-logo.png';
import { backTo, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { GuarantorConnection } from '@/state/connections';
import { DisconnectDialog } from '@/ui/connections/DisconnectDialog';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { deleteGuarantor } from '../actions';
import { GuarantorSection } from '../parts/GuarantorSection';
import { GuarantorCard, HousingHandCard } from '../parts/cards';
import { useGuarantorsList } from '../parts/guarantorsList';
import { applicationPath, groupGuarantors } from '../rules';
import { list as texts, pageTitle, serviceName, startPage } from '../texts';

const personRow = ({ id, guarantor, email, status, userGuarantorsState }: GuarantorConnection) => {
  const row = { id, firstName: guarantor?.firstName, lastName: guarantor?.lastName, description: email };
  if (status === 'PENDING') return { ...row, status: 'pending', subTitle: texts.statusText };
  return userGuarantorsState === 'LC_IN_PROGRESS'
    ? { ...row, status: 'lc_in_progress', subTitle: texts.lcInProgress }
    : { ...row, status: 'accepted' };
};

const serviceRow = ({ id, status }: GuarantorConnection) => {
  const row = { id, firstName: serviceName, image: logo, imageHeight: 40 };
  if (status === 'ACCEPTED') return { ...row, status: 'accepted', subTitle: texts.acceptedHH };
  return status === 'DECLINED'
    ? { ...row, status: 'declined', subTitle: texts.declinedHH }
    : { ...row, status: 'pending', subTitle: texts.pendingHH };
};

const Introduction = () => (
  <View style={{ gap: 12, marginBottom: 24 }}>
    <Heading level={2} bold>
      {startPage.title}
    </Heading>
    <P>{startPage.text}</P>
  </View>
);

const Guarantors = () => {
  const dispatch = useAppDispatch();
  const { change } = useGuarantorsList();
  const { requested, accepted, housingHand } = groupGuarantors(useAppSelector((state) => state.connections.guarantors));
  const [leavingId, setLeavingId] = useState('');
  const hasPerson = requested.length + accepted.length > 0;
  const open = (target: string) => () => dispatch(push(target));
  const closeDialog = () => setLeavingId('');
  return (
    <View style={{ paddingTop: 30 }}>
      {!hasPerson && housingHand.length === 0 && <Introduction />}
      <GuarantorSection
        sectionTitle={texts.requestSectionTitle}
        items={requested.map((one) => ({ ...personRow(one), onPress: () => setLeavingId(one.id) }))}
      />
      <GuarantorSection
        sectionTitle={texts.connectedSectionTitle}
        items={accepted.map((one) => ({ ...personRow(one), onPress: open(path('/connections/guarantor/:id', one)) }))}
      />
      {!hasPerson && <GuarantorCard />}
      <GuarantorSection
        sectionTitle={texts.hhSectionTitle}
        items={housingHand.map((one) => ({ ...serviceRow(one), onPress: open(applicationPath(one)) }))}
      />
      {housingHand.length === 0 && <HousingHandCard />}
      <DisconnectDialog
        {...texts.modal}
        isVisible={leavingId !== ''}
        onCancel={closeDialog}
        onConfirm={() => change(leavingId, deleteGuarantor).then(closeDialog)}
      />
    </View>
  );
};

/** The renter's guarantors, and the ways to get one. */
export default function GuarantorList() {
  const dispatch = useAppDispatch();
  const { load } = useGuarantorsList();
  return (
    <>
      <SimpleHeader title={pageTitle} options={{ theme: 'default', goBack: () => dispatch(backTo(LEASECARD_TAB)) }} />
      <Page scrollable>
        <Loadable {...load}>
          <Guarantors />
        </Loadable>
      </Page>
    </>
  );
}
