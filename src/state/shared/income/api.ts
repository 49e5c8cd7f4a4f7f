import { createOnce, hasFields } from '@/core/api/createOnce';
import { get, patch, post, requireData } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { IncomeEmployment, IncomeFrequency, IncomeItem, IncomeSource } from '../../incomeDetails';
import type { EmploymentSituation } from '../../incomeInfo';
import { CVR } from '../evidence/api';
import type { Categorization } from '../evidence/api';

/** "NO_INCOME" is only ever declared; no item has it. */
export type DeclaredSources = { sources: (IncomeSource | 'NO_INCOME')[] };
/** Dates are "YYYY-MM-DD". */
export type EmploymentFields = Omit<IncomeEmployment, 'id'>;
/** An income on which an employer reference can be built. */
type EmployedIncome = { id: string; amount?: number | null; frequency?: IncomeFrequency; companyName?: string };
export type NoOpenBankingReason = { reason: { answer: string; description?: string } };

class IncomeResource extends CVR<IncomeItem> {
  getSources = () => get<DeclaredSources>('/income/sources');
  submitSources = (body: DeclaredSources) => post('/income/sources', body);
  getEmployedIncomes = () => get<EmployedIncome[]>('/income/for-employer-references');
  createEmployment = (body: EmploymentFields) =>
    createOnce({
      key: ['employment', body],
      create: () => post<IncomeItem>('/income/employment', body).then(requireData),
      list: this.prefix,
      matches: ({ source, employment }) =>
        source === body.source && hasFields(employment, { name: body.name, jobTitle: body.jobTitle }),
    });
  /** Takes the id of the income's `employment` record, and resolves to the income's own. */
  updateEmploymentById = (id: string, body: EmploymentFields) =>
    patch<{ id: string }>(path('/income/employment/:id', { id }), body).then(requireData);
  setNotUseOBReason = (body: NoOpenBankingReason) => post('/income/unable-to-use-ob-reason', body);
  setEmploymentSituation = (body: EmploymentSituation) => post('/income/employment-situation', body);
  getEmploymentSituation = () =>
    get<{ employmentSituation?: EmploymentSituation | null }>('/income/employment-situation/current-user');
  createDocCategorization = (body: Categorization) => post('/income/document-categorization', body);
  updateDocCategorization = (id: string, body: Categorization) =>
    patch(path('/income/document-categorization/:id', { id }), body);
}

export const Income = new IncomeResource('/income', 'submit-verification-new');

/** What counts as evidence for a source and frequency. The first note is the one to show. */
export const getEvidenceNote = (about: { section: string; sectionType: string; frequency: string }) =>
  get<{ message?: string }[]>('/content-manager/document-evidence-note', about);
