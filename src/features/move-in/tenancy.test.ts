/*
 * Checks that follow-up answers are blanked when their parent question is answered no: a ticked
 * gas bill becomes false and `leadTenant` null.
 */
import { toMovingDetails } from './tenancy';

test('answers to hidden questions are not sent', () => {
  const values = { billsIncludedInRent: false, bills: { gas: true }, sharedHousehold: false, leadTenant: true };
  expect(toMovingDetails(values, {})).toMatchObject({
    movingDate: 'DATE_NOT_PROVIDED',
    movingDetails: { bills: { gas: false, notSure: false }, leadTenant: null, knowAddress: null, knowDate: false },
  });
});
