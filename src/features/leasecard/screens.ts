export { default as PDFReport } from './screens/PDFReport';
export { default as PublicLeasecard } from './screens/PublicLeasecard';
