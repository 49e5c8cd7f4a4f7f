/*
 * Shows the success screens of the leasecard and its next step prompt for renters at different
 * stages. Each entry in a table of partial passport records is merged over the initial state and
 * put in its own store when the module loads. The two next step samples then render the same
 * navigator once per store, wrapped in a Provider, so it reads that renter's state instead of the
 * app's.
 */
import { configureStore } from '@reduxjs/toolkit';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import preferencesComplete from '@/assets/pictures/success-screens/rental-preferences/preferences-complete.png';
import passwordReset from '@/assets/pictures/success-screens/reset-email/password-reset.png';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { InstantScreeningNavigator } from '@/features/leasecard/shared/InstantScreeningNavigator';
import { CardBody, CardFooter, CardLabel, CardRow, CardValue } from '@/features/leasecard/shared/userCard';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { rootReducer } from '@/state/rootReducer';
import { initialState, updatePassportState } from '@/state/statuses';
import { Page } from '@/ui/page/Page';
import { Title } from '@/ui/Text';
import { page } from '../section';
import type { Section } from '../section';

const noop = () => {};

/**
 * Passes its own handlers for both continuing and closing, so neither button depends on the
 * screen's default navigation.
 */
const Done = () => (
  <SuccessImageScreen
    background={<Background source={preferencesComplete} />}
    title="Awesome!"
    smallDescription="Your rental preferences are all done."
    buttonProps={{ text: 'Continue' }}
    goNextCustom={noop}
    goCloseCustom={noop}
  />
);

/**
 * With withClose off there is no close handler to supply, and customTitle takes the place of the
 * plain title string.
 */
const Reset = () => (
  <SuccessImageScreen
    backgroundType="light"
    withClose={false}
    background={<Background source={passwordReset} />}
    customTitle={<Title bold>Password reset!</Title>}
    description="Success! Sign in with your new password to use Dovrel."
    buttonProps={{ text: 'Continue' }}
    goNextCustom={noop}
  />
);

/**
 * The const assertion keeps 'DONE' as a literal type; widened to string it would not fit the
 * status types of the records below.
 */
const done = { rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'DONE' } } as const;
const checked = { ...done, creditCheckState: { status: 'AUTO_VERIFIED' } } as const;

/**
 * Each record describes a renter with something left to do. Those further along build on done or
 * checked, so that the earlier steps are out of the way: landlord, for example, has income, rent
 * and credit settled and only then a landlord reference at 'NO'.
 */
const records: Record<string, Partial<PassportStatuses>> = {
  agents: { pendingConnections: 3 },
  guarantor: { guarantorsState: { status: 'REQUIRED' } },
  income: { rentAndIncomeState: { incomeStatus: 'NO' } },
  rent: { rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'IN_PROGRESS' } },
  credit: { ...done, creditCheckState: { status: 'NO' } },
  employer: { ...checked, fullReferencing: true, employerReferenceState: { status: 'NO' } },
  landlord: { ...checked, fullReferencing: true, landlordReferenceState: { status: 'NO' } },
  invite: { ...checked, guarantorsState: { status: 'LC_IN_PROGRESS' } },
  rightToRent: { ...checked, rightToRent: true, rightToRentVerificationStatus: 'READY_TO_VERIFY' },
  identity: { ...checked, identityVerificationStatus: 'REQUIRED' },
  profile: { ...checked, rentalPreferences: { status: 'NO' } },
};

/** Each sample renter gets a separate store. */
const stores = Object.entries(records).map(([name, record]) => {
  // Built once at load, not per render, so state survives leaving a sample, and both samples below
  // share these stores.
  const store = configureStore({ reducer: rootReducer });
  // The merge is shallow, so a nested object in a record replaces the initial one whole. For
  // income, rentAndIncomeState becomes just { incomeStatus: 'NO' }, with no rentStatus carried
  // over from the initial state.
  store.dispatch(updatePassportState({ ...initialState.passport, ...record }));
  return { name, store };
});

/**
 * The inner Provider overrides the app's store for its subtree alone, which lets several renters
 * appear on one page.
 */
const NextSteps = () => (
  <Page scrollable>
    {stores.map(({ name, store }) => (
      <Provider key={name} store={store}>
        <InstantScreeningNavigator />
      </Provider>
    ))}
  </Page>
);

const card = { name: 'Amara Okafor', label: 'Leasecard' };

/**
 * Only the navigator in the footer sits inside the sample store; the card body uses fixed text.
 * The Fragment is written out because the short form cannot take a key.
 */
const UserCards = () => (
  <Page scrollable>
    {stores.map(({ name, store }) => (
      <Fragment key={name}>
        <CardBody isBig={false}>
          <CardRow isHead>
            <View>
              <CardLabel isBig={false}>{card.label}</CardLabel>
              <CardValue isBig={false} isMain>
                {card.name}
              </CardValue>
            </View>
          </CardRow>
        </CardBody>
        <CardFooter>
          <Provider store={store}>
            <InstantScreeningNavigator withImage={false} />
          </Provider>
        </CardFooter>
      </Fragment>
    ))}
  </Page>
);

export const section: Section = {
  title: 'Leasecard',
  samples: {
    'A step is done': page(Done),
    'The same on a tint': page(Reset),
    'Next steps': NextSteps,
    'Next steps on the home card': UserCards,
  },
};
