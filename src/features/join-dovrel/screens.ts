export { default as JoinDovrel } from './screens/JoinDovrel';
