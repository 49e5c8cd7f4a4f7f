export { Charity, Community } from './screens/ComingSoon';
export { default as DynamicService } from './screens/DynamicService';
export { default as PillarEdu } from './screens/PillarEdu';
export {
  BoughtHome,
  CommuterClubHome,
  CustomService,
  CuvvaHome,
  EnergyHome,
  LakaHome,
  PlutoHome,
} from './screens/partnerPages';
