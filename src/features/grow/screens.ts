export { VideoPage, WebPage } from './screens/blogPages';
export { default as CreditQuiz } from './screens/CreditQuiz';
export { default as CreditQuizPremium } from './screens/CreditQuizPremium';
export { default as EducationSlider } from './screens/EducationSlider';
export { default as MonthlyRoundUp } from './screens/MonthlyRoundUp';
