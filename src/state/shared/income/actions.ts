import { load } from '@/core/api/requests';
import { formatISOStringToDate, today } from '@/core/dates';
import { incomeItem } from '../../incomeDetails';
import type { IncomeItem } from '../../incomeDetails';
import { readAfterWrites } from '../evidence/pending';
import { Income } from './api';

const fetchIncome = (id: string) => readAfterWrites({ kind: 'income', id }, () => Income.getById(id));

/** Loads one income into `incomeDetails.data`, without its evidence. */
export const getIncomeForEmployment = (id: string) => load({ ...incomeItem, isQuiet: true }, fetchIncome, id);

/** What the form of an employer reference starts with. */
export const prepareInitialValues = ({ id, amount, frequency, employment }: Partial<IncomeItem>) => {
  const { month, year } = formatISOStringToDate(employment?.startDate || today().toISOString());
  return {
    incomeId: id,
    companyName: employment?.name,
    employmentStatus: employment?.employmentStatus,
    jobTitle: employment?.jobTitle,
    contractLength: employment?.contractLength,
    annualSalary: amount && amount > 0 ? `${amount}` : null,
    employmentType: employment?.employmentBasis,
    paymentFrequency: frequency,
    startDate: { month: `${month}`, year: `${year}` },
  };
};
