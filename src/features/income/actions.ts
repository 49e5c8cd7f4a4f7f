import { submitFormHandler } from '@/core/api/errorHandler';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { load } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { connectionInstitution, seedLessIncomes } from '@/state/incomeDetails';
import { employmentSituationOfRenter } from '@/state/incomeInfo';
import { getConnectionsInstitution, getSeedLessTransactions } from '@/state/shared/banks/api';
import { getConnections } from '@/state/shared/banks/connections';
import { readAfterWrites } from '@/state/shared/evidence/pending';
import { Income } from '@/state/shared/income/api';
import type { EmploymentFields } from '@/state/shared/income/api';
import { getUser } from '@/state/shared/session/actions';
import { confirmed, detailsPath } from './paths';
import { getRedirectPath, isDocumentsOnly, isStudentWithoutGrantsAndLoans, startsInFuture } from './rules';

export const fetchIncomes = () =>
  readAfterWrites({ kind: 'income' }, async () => {
    const [items, { sources }] = await Promise.all([Income.getAll(), Income.getSources()]);
    return { items, hasNoIncome: sources.includes('NO_INCOME') };
  });

/** The arguments of `push`. */
type Destination = readonly [path: string, state?: object];

const submitAtOnce = (id: string) =>
  Income.submitById(id).then(
    (): Destination => confirmed,
    // The income is saved, so the form must not offer to save it again. Its own page can submit it.
    (failure: unknown): Destination => {
      showFailure(failure);
      return [detailsPath(id)];
    },
  );

type Saving = {
  /** The id of the employment record that is edited; none to add an income. */
  employmentId?: string;
  redirectPath?: string;
};

/** Adds or edits an income source, and resolves to where the renter goes next. */
export const manageIncomeEmployment =
  (employment: EmploymentFields, { employmentId, redirectPath }: Saving): AsyncAction<Destination> =>
  async (dispatch, getState) => {
    const saving = employmentId
      ? Income.updateEmploymentById(employmentId, employment)
      : Income.createEmployment(employment);
    await saving.catch((error: unknown) => submitFormHandler({ error, dispatch, errorTranslations: errors }));
    const { id } = await saving;
    if (isStudentWithoutGrantsAndLoans(employment)) return submitAtOnce(id);

    // The new source may have ended the self-certification.
    if (getState().auth.user.selfCertified) await dispatch(getUser(true));
    if (redirectPath === '/employer-reference/add') return [`${redirectPath}/${encodeURIComponent(id)}`];
    if (redirectPath) return [redirectPath];
    if (getState().auth.user.selfCertified || startsInFuture(employment) || isDocumentsOnly(employment.source)) {
      return [detailsPath(id)];
    }
    const banks = await dispatch(getConnections()).catch(reportUnexpected);
    return [getRedirectPath(id, banks ?? [])];
  };

const detect = async (connectionId: string) => (await getSeedLessTransactions(connectionId)).incomes;

/** Loads the incomes that the back end finds on a connection, and the bank's logo. Only the first can fail it. */
export const getIncomeSeedLessTransactions =
  (connectionId: string): AsyncAction =>
  async (dispatch) => {
    await Promise.all([
      dispatch(load(connectionInstitution, getConnectionsInstitution, connectionId)).catch(reportUnexpected),
      dispatch(load({ ...seedLessIncomes, isQuiet: true }, detect, connectionId)),
    ]);
  };

const fetchSituation = async () => {
  const { employmentSituation } = await Income.getEmploymentSituation();
  return employmentSituation && Object.keys(employmentSituation).length > 0 ? employmentSituation : null;
};

export const getIncomeEmploymentSituation = () => load(employmentSituationOfRenter, fetchSituation);
