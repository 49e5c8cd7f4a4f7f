import { path } from '@/core/navigation/match';

export const detailsPath = (id: string) => path('/savings/:id', { id });

export const bankPath = (id: string) => path('/savings/:id/bank', { id });
