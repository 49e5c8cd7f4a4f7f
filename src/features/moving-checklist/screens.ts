export { default as CheckListScreen } from './screens/CheckListScreen';
export { default as ChecklistOfferDetails } from './screens/ChecklistOfferDetails';
