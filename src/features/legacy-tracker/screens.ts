export { default as AddTracking } from './screens/AddTracking';
export { default as PaymentProcessing } from './screens/PaymentProcessing';
export { default as Payments } from './screens/Payments';
export { default as RentTrackingEducation } from './screens/RentTrackingEducation';
export { default as RentTrackingOverview } from './screens/RentTrackingOverview';
export { default as TrackingDetails } from './screens/TrackingDetails';
export { default as UpdateTenancyDetails } from './screens/UpdateTenancyDetails';
