/** The rent tracking dashboard. */
export const DASHBOARD = '/simplified-rt/rent-detail';
