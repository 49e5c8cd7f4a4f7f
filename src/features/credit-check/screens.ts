export { default as CreditCheckFailed } from './screens/CreditCheckFailed';
export { default as CreditCheckIntroduction } from './screens/CreditCheckIntroduction';
export { default as CreditCheckOverview } from './screens/CreditCheckOverview';
export { default as CreditCheckRoot } from './screens/CreditCheckRoot';
export { default as CreditCheckSubmit } from './screens/CreditCheckSubmit';
export { default as Expired } from './screens/Expired';
export { default as NonUK } from './screens/NonUK';
export { default as WhyCreditScoreDiff } from './screens/WhyCreditScoreDiff';
