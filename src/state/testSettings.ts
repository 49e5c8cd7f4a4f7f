import { createAction, createReducer } from '@reduxjs/toolkit';
import { named } from '@/core/named';

/** The settings of the test page. Each is kept on the device under the same name. */
export const fields = named(
  'useExpDB',
  'sandboxMode',
  'idnow',
  'disconnectedBank',
  'disconnectedBankList',
  'debugDialog',
);

/** The dialogs that the test page can force on the home tab. */
export const DIALOGS_TO_DEBUG = named('none', 'offersDialog', 'smartPopupDialog');

export type TestSettings = {
  /** Credit checks use the bureau's test database. */
  useExpDB: boolean;
  /** Requests go to the partners' test services. */
  sandboxMode: boolean;
  /** Identity checks run in the vendor's test mode. */
  idnow: boolean;
  disconnectedBank: boolean;
  /** JSON of a record by bank connection. */
  disconnectedBankList: false | string;
  debugDialog: keyof typeof DIALOGS_TO_DEBUG;
};

export const setTestSetting = createAction<{ key: string; value: unknown }>('SET_TEST_SETTING');

const initialState: TestSettings = {
  useExpDB: false,
  sandboxMode: false,
  idnow: false,
  disconnectedBank: false,
  disconnectedBankList: false,
  debugDialog: DIALOGS_TO_DEBUG.none,
};

export const testSettings = createReducer(initialState, (on) =>
  on.addCase(setTestSetting, (state, { payload: { key, value } }) => ({ ...state, [key]: value })),
);
