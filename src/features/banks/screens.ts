export { default as BankConnectingScreen } from './screens/BankConnectingScreen';
export { default as OpenBankingOAuth } from './screens/OpenBankingOAuth';
