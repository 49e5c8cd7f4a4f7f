/*
 * Lets the renter check their name, date of birth and newest address, and starts the activation
 * from there. The address history is loaded by this page, while the other details come from the
 * signed-in user in the store. Name and date of birth are corrected on screens of their own. The
 * address goes through a menu: editing hands it over in the store and opens the form, and deleting
 * ends with a reload here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { describeUser } from '@/core/domain/personalDetails';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { updateKCAutoSearchAddLocal } from '@/state/kestrumCredit';
import { requestAddressHistory, requestDeleteAddress } from '@/state/shared/addresses/actions';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LongShield } from '@/ui/Shield';
import { PrimaryText } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { createStyles } from '@/ui/theme';
import { closeSetup, SEARCH, startActivation } from '../navigation';
import { AddressView, ContentView } from '../parts/details';
import { confirmation as texts } from '../texts';

const useStyles = createStyles(() => ({ heading: { marginVertical: 12 }, address: { marginTop: 12 } }));

export default function ConfirmDetailPage() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = useLoad(requestAddressHistory, false);
  const user = useAppSelector((state) => state.auth.user);
  // Taking the first entry relies on the order of the stored list. An empty list gives undefined,
  // which the page treats as having no address.
  const newest = useAppSelector((state) => state.addressHistory.addresses.at(0));
  const [isMenuOpen, setMenuOpen] = useState(false);
  // The store may still hold an address from an earlier load. Hiding it while loading or after a
  // failure keeps Activate disabled and makes `remove` return early, so neither acts on an
  // outdated entry.
  const address = page.isLoading || page.error ? undefined : newest;
  const { fullName, dateOfBirth } = describeUser(user);

  const closeMenu = () => setMenuOpen(false);
  const edit = () => {
    closeMenu();
    // Stored before the navigation, because EditAddressPage reads the entry from the store and
    // redirects to CONFIRM if it has no id.
    dispatch(updateKCAutoSearchAddLocal(address ?? null));
    dispatch(push('/kestrum-credit/edit-address/EDIT'));
  };
  const remove = async () => {
    if (!address) return;
    // The menu closes whether or not the deletion succeeds, but a rejection passes through this
    // `await`, so the reload below follows only a successful deletion.
    await dispatch(requestDeleteAddress(address.id)).finally(closeMenu);
    // Our own reload, so that its failure isn't rendered as an empty history.
    await page.onRetry();
  };
  // Activate needs an address, a first name and a valid date of birth; the second check of
  // `address` in its handler narrows the type for `address.id`. The shield's key changes between
  // "false" and "true" with the menu, so React mounts a new shield whenever the menu opens or
  // closes.
  return (
    <FlowPage
      title={texts.title}
      message={{ type: 'info', text: texts.info }}
      onClose={() => dispatch(closeSetup())}
      closeTestID="x-close-btn"
      footer={
        <>
          <Button
            text={texts.activate}
            testID="active-kestrum-btn"
            disabled={!address || !user.firstName || !dateOfBirth.isValidValue}
            onPress={() => address && dispatch(startActivation(address.id))}
          />
          {/* The menu's "Cancel" lies above the button. */}
          <LongShield key={String(isMenuOpen)} />
        </>
      }
    >
      <Heading level={2} as={PrimaryText} dark style={styles.heading}>
        {texts.yourDetails}
      </Heading>
      <ContentView title={texts.name} content={fullName} placeHolder={texts.noName} nav="/kestrum-credit/edit-name" />
      <ContentView
        title={texts.dateOfBirth}
        content={dateOfBirth.isValidValue ? dateOfBirth.value : ''}
        placeHolder={texts.noDateOfBirth}
        nav="/kestrum-credit/edit-dob"
      />
      <View style={styles.address}>
        <Loadable {...page}>
          <AddressView address={address} onPress={() => setMenuOpen(true)} onAdd={() => dispatch(push(SEARCH))} />
        </Loadable>
      </View>
      <ConfirmationDialog
        label={texts.address}
        isVisible={isMenuOpen}
        onRequestClose={closeMenu}
        onBackdropPress={closeMenu}
        buttons={[
          { text: CTA.edit, testID: 'address-edit', onPress: edit },
          { text: CTA.delete, type: 'secondary', testID: 'address-delete', onPress: remove },
          { text: CTA.cancel, type: 'tertiary', testID: 'address-cancel', onPress: closeMenu },
        ]}
      />
    </FlowPage>
  );
}
