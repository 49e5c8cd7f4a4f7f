export { default as ConnectBankHelp } from './screens/ConnectBankHelp';
export { default as Help } from './screens/Help';
export { default as OpenBankingHelp } from './screens/OpenBankingHelp';
