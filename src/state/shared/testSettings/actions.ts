import { LocalStorage, readRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { setTestSetting } from '@/state/testSettings';
import type { TestSettings } from '@/state/testSettings';

type Setting = { [Key in keyof TestSettings]: { key: Key; value: TestSettings[Key] | object } }[keyof TestSettings];

/** Changes one of staff's test switches, here and on the device. */
export const changeTestSetting =
  ({ key, value }: Setting): AsyncAction =>
  async (dispatch) => {
    if (key === 'disconnectedBank' && value === false) {
      await dispatch(changeTestSetting({ key: 'disconnectedBankList', value: {} }));
    }
    const kept = typeof value === 'object' ? JSON.stringify(value) : value;
    dispatch(setTestSetting({ key, value: kept }));
    await LocalStorage.setItem(key, String(kept));
  };

const isOn = async (key: 'useExpDB' | 'disconnectedBank' | 'idnow' | 'sandboxMode') =>
  (await LocalStorage.getItem(key)) === 'true';

/** Applies the switches that the device holds. */
export const restoreTestSettings = (): AsyncAction => async (dispatch) => {
  const list = await readRecord<object>('disconnectedBankList');
  if (await isOn('useExpDB')) await dispatch(changeTestSetting({ key: 'useExpDB', value: true }));
  const hasDisconnected = await isOn('disconnectedBank');
  if (hasDisconnected) await dispatch(changeTestSetting({ key: 'disconnectedBank', value: true }));
  await dispatch(changeTestSetting({ key: 'disconnectedBankList', value: (hasDisconnected && list) || {} }));
  if (await isOn('sandboxMode')) await dispatch(changeTestSetting({ key: 'sandboxMode', value: true }));
  // The browser reloads the app on its way back from the identity vendor.
  if (await isOn('idnow')) await dispatch(changeTestSetting({ key: 'idnow', value: true }));
};
