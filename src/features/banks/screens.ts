export { default as BankConnectingScreen } from './screens/BankConnectingScreen';
export { default as BankList } from './screens/BankList';
export { default as BankPage } from './screens/BankPage';
export { default as OpenBankingOAuth } from './screens/OpenBankingOAuth';
