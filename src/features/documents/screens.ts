export { default as Categorization } from './screens/Categorization';
export { default as Preview } from './screens/Preview';
export { default as Upload } from './screens/Upload';
