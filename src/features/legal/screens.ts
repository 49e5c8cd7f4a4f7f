export { default as LegalDocScreen } from './screens/LegalDocScreen';
export { default as LegalDocumentsPage } from './screens/LegalDocumentsPage';
