import { useAppSelector } from '@/core/store';
import { thisMonth } from '../months';

/** The month that the renter picked, or else the current one. */
export const useDashboardDate = () => useAppSelector((state) => state.budgetTracker.dashboardDate) ?? thisMonth();
