export { default as CreditTutorial } from './tools/screens/CreditTutorial';
export { default as FinanceAbout } from './tools/screens/FinanceAbout';
export { default as FinanceDashBoard } from './tools/screens/FinanceDashBoard';
export { default as FinanceTutorial } from './tools/screens/FinanceTutorial';
export { default as PremWalkthrough } from './tools/screens/PremWalkthrough';
export { default as ScoreSimulator } from './tools/screens/ScoreSimulator';
export { EduCredit, EduFinance, EduScoreSimulator } from './tools/screens/education';
