/*
 * Checks which vendor sessions can be resumed, how earlier checks are worded for the list, and the
 * way through a session on a phone from start to return. The first two feed plain data to a
 * selector and a formatter. The last runs the real actions against a test store and real storage
 * calls, with only the requests and the vendor's start replaced.
 */
import { IdnowAutoident } from '@/core/services/IdnowAutoident';
import { LocalStorage } from '@/core/storage';
import type { VendorVerification } from '@/state/idnowVerification';
import { inStore } from '@/ui/testing/inStore';
import { finishVendorSession, requestStartVerification } from './actions';
import * as api from './api';
import { idnowVerificationSelector } from './session';
import { formatList } from './shared/formatList';
import { chooseIdVerification } from './texts';

// Automocked: each request returns undefined unless a test gives it a result.
jest.mock('./api');

// An ERROR session with an id is resumed in the live mode and an unfinished test session with its
// own scenario. The BLOCKED one is finished, so its test metadata must not come through.
test.each<[VendorVerification | null, string, string]>([
  [null, '', ''],
  [{}, '', ''],
  [{ identId: 'i', status: 'ERROR' }, 'LIVE', ''],
  [{ identId: 'i', metadata: { testMode: true, testScenario: 'CANCELED' } }, 'TEST', 'CANCELED'],
  [{ identId: 'i', status: 'BLOCKED', metadata: { testMode: true, testScenario: 'FRAUDIDENT' } }, '', ''],
])('the session %j is resumed in mode %p with scenario %p', (verification, verificationMode, verificationScenario) => {
  // Only the verification slice is replaced; the rest is the store's real initial state, which
  // keeps the selector's input complete.
  const state = { ...inStore().getState(), idnowVerification: { isLoading: false, list: [], verification } };
  expect(idnowVerificationSelector(state)).toMatchObject({ verificationMode, verificationScenario });
});

// Type and country count together: an Irish passport is treated like a UK one, a French passport
// isn't, and neither is a visa from GB. The time is midday UTC, so local time zones up to almost
// twelve hours away still give 05 Mar.
test.each<[VendorVerification, object]>([
  [
    { documentType: 'PASSPORT', country: 'IE', totalDocuments: 1, updatedAt: '2024-03-05T12:00:00Z' },
    { isUkPassport: true, docName: 'Passport - IE', total: '1 Document', uploaded: 'Uploaded 05 Mar 2024' },
  ],
  [
    { documentType: 'PASSPORT', country: 'FR', totalDocuments: 2, status: 'VERIFICATION' },
    { isUkPassport: false, total: '2 Documents', statusText: 'In Progress', icon: 'rt-clock' },
  ],
  [
    { documentType: 'VISA', country: 'GB' },
    { isUkPassport: false, docName: 'Document - GB' },
  ],
])('the earlier check %j is listed as %j', (verification, entry) => {
  // Compares just the fields named in the row, so a row can leave out what it isn't about. The
  // number of entries must still match.
  expect(formatList(chooseIdVerification, [verification])).toMatchObject([entry]);
});

describe('on a phone', () => {
  const options = { mode: 'LIVE', redirect: 'CREDIT_CHECK' } as const;
  let startIdent: jest.SpyInstance;
  beforeEach(() => {
    jest.mocked(api.startVerification).mockResolvedValue({ identId: 'ident' });
    // The reset clears the calls of the test before, on which the check that nothing was started
    // depends. It also drops the old behaviour, so the resolved value has to be set after it.
    startIdent = jest.spyOn(IdnowAutoident, 'startIdent').mockReset().mockResolvedValue(undefined);
  });

  test("the vendor's page is followed by the return screen, which finishes the flow that started it", async () => {
    const { dispatch, getState } = inStore();
    await dispatch(requestStartVerification(options));
    expect(startIdent).toHaveBeenCalledWith('ident', expect.anything());
    expect(getState().router.location.pathname).toBe('/redirect-from-idnow');
    // The credit check flow has no closing request, so this passes without a mocked reply and goes
    // straight to its next screen.
    await dispatch(finishVendorSession('user'));
    expect(getState().router.location.pathname).toBe('/dovrel-prem/cc-id-confirmation');
    expect(await LocalStorage.getItem('redirectFromIdnow')).toBeNull();
  });

  test('a failed first step starts nothing and frees the button', async () => {
    const { dispatch, getState } = inStore();
    const failure = { error: { message: 'Refused' } };
    const beforeStartAsyncAction = jest.fn().mockRejectedValue(failure);
    // Compared by identity: the error of the first step must reach the caller unwrapped.
    await expect(dispatch(requestStartVerification({ ...options, beforeStartAsyncAction }))).rejects.toBe(failure);
    expect(startIdent).not.toHaveBeenCalled();
    expect(getState().idnowVerification.isLoading).toBe(false);
  });
});
