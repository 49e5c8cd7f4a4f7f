/*
 * Builds the paths of the pages that belong to one agreement. Each pattern must keep the shape of
 * its entry in `routes.ts`, where the same segment is called `agreementId` instead of `id`.
 */
import { path } from '@/core/navigation/match';

export const SERVICES_PATH = '/home/services';

export const invitePath = (id: string) => path('/deposit-free/dfi-invite-to-rent/:id', { id });
export const processingPath = (id: string) => path('/deposit-free/:id/processing', { id });
export const canceledPath = (id: string) => path('/deposit-free/:id/canceled', { id });
export const stillProcessingPath = (id: string) => path('/deposit-free/still-processing/:id', { id });
export const declinedPath = (id: string) => path('/deposit-free/declined/:id', { id });
export const reviewPath = (id: string) => path('/deposit-free/review-accept-paid-invite/:id', { id });
