import type { RootState } from '@/core/store';

export const isTrackingActive = (state: RootState) => state.rentTrackV3.settings.active?.trackingStatus === 'ACTIVE';
