import { fakeBackEnd } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import type { EmploymentFields } from '@/state/shared/income/api';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { manageIncomeEmployment } from './actions';

const add = async (employment: EmploymentFields, redirectPath?: string) => {
  const calls = fakeBackEnd();
  jest.spyOn(ToastController, 'showError').mockImplementation(() => {});
  const destination = inStore().dispatch(manageIncomeEmployment(employment, { redirectPath }));
  await respond(calls, '/income', []);
  await respond(calls, '/income/employment', { id: 'a' });
  return { calls, destination };
};

const bank = (id: string) => ({ id, institution: { name: id } });

test.each([
  [[], 200, '/income/a'],
  [[bank('x')], 200, '/income-info/a/seed-less-transactions/x'],
  [[bank('x'), bank('y')], 200, '/income/a/bank'],
  [null, 500, '/income/a'],
])('the banks decide where a new job leads (%#)', async (banks, status, path) => {
  const { calls, destination } = await add({ source: 'EMPLOYED', startDate: '2020-03-01' });
  await respond(calls, '/open-bank/connections', banks, status);
  expect(await destination).toEqual([path]);
});

test.each<[EmploymentFields, string | undefined, string]>([
  [{ source: 'EMPLOYED', startDate: '2999-01-01' }, undefined, '/income/a'],
  [{ source: 'OTHER' }, undefined, '/income/a'],
  [{ source: 'EMPLOYED' }, '/employer-reference/add', '/employer-reference/add/a'],
])('%j with the redirect %s needs no banks', async (employment, redirectPath, path) => {
  const { destination } = await add(employment, redirectPath);
  expect(await destination).toEqual([path]);
});

test.each([
  [200, '/success/confirm'],
  [422, '/income/a'],
])('a student without funding is submitted at once, and never created twice (%i)', async (status, path) => {
  const { calls, destination } = await add({ source: 'STUDENT', grants: false, loans: false });
  await respond(calls, '/income/a/submit-verification-new', {}, status);
  expect((await destination)[0]).toBe(path);
});
