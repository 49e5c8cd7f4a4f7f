import { formatPayment } from '@/core/formatters';

export const GATE_PATH = '/rent-affordability';
export const BILLS_PATH = '/rent-affordability/add-bills';
export const CALCULATOR_PATH = '/rent-affordability/add-affordability';

/** The share of the income that agents count as affordable rent. */
export const DEFAULT_AFFORDABILITY_PERCENTAGE = 40;

const thousands = [4, 6, 8, 10, 12, 14, 16, 18, 20, 25, 30, 35, 40, 45, 50, 60, 70, 80, 90, 100, 125, 150];

const digitsOf = (amount: number) => formatPayment({ amount, digits: false }).replace('£', '');

export const RENT_AFFORDABILITY = {
  /** Yearly salaries and the highest monthly rents that they afford. */
  RENT_AFFORDABILITY_LIST: thousands
    .map((count) => count * 1000)
    .map((salary) => ({
      salary: digitsOf(salary),
      rent: digitsOf((salary * DEFAULT_AFFORDABILITY_PERCENTAGE) / 100 / 12),
    })),
};
