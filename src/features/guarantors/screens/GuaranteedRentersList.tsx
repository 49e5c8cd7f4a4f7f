import { useState } from 'react';
import { View } from 'react-native';
import { useChangingList } from '@/core/api/useChangingList';
import { backTo, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ChangeShield } from '@/ui/Shield';
import { NoEntries } from '@/ui/connections/NoEntries';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { getRenters } from '../actions';
import { GuarantorSection } from '../parts/GuarantorSection';
import { acceptRenter, deleteRenter } from '../renterActions';
import { ConnectionRequestDialog } from '../shared/ConnectionRequestDialog';
import type { RequestingRenter } from '../shared/ConnectionRequestDialog';
import { renters as texts } from '../texts';

/** The renters who ask the user to be their guarantor, and those whom the user guarantees. */
export default function GuaranteedRentersList() {
  const dispatch = useAppDispatch();
  const { load, busyId, change } = useChangingList(getRenters);
  const renters = useAppSelector((state) => state.connections.renters);
  const [selected, setSelected] = useState<RequestingRenter>();

  const having = (status: string) =>
    renters.filter((one) => one.status === status).map(({ id, user }) => ({ ...user, id }));
  const requested = having('PENDING').map((renter) => ({
    ...renter,
    status: 'pending',
    subTitle: texts.statusText,
    withAddButton: true,
    isAdding: busyId === renter.id && !selected,
    onPressAddButton: () => change(renter.id, acceptRenter),
    onPress: () => setSelected(renter),
  }));
  const accepted = having('ACCEPTED').map((renter) => ({
    ...renter,
    status: 'accepted',
    description: renter.email,
    onPress: () => dispatch(push(path('/connections/renters/:id', renter))),
  }));
  return (
    <>
      <SimpleHeader title={texts.pageTitle} options={{ goBack: () => dispatch(backTo(LEASECARD_TAB)) }} />
      <Page scrollable>
        <Loadable {...load}>
          <View style={{ paddingTop: 30 }}>
            <GuarantorSection sectionTitle={texts.requestSectionTitle} items={requested} busyId={busyId} />
            <GuarantorSection sectionTitle={texts.connectedSectionTitle} items={accepted} />
            <ChangeShield value={selected?.id} />
          </View>
          {requested.length + accepted.length === 0 && <NoEntries text={texts.empty} />}
        </Loadable>
      </Page>
      <ConnectionRequestDialog
        guaranteedRenter={selected}
        closeDialog={() => setSelected(undefined)}
        onDecline={(id) => change(id, deleteRenter)}
      />
    </>
  );
}
