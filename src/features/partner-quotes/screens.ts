export { default as AnorakDetail } from './screens/AnorakDetail';
export { default as AnorakHome } from './screens/AnorakHome';
export { default as ServiceInfo } from './screens/ServiceInfo';
export { default as ServicePolicies } from './screens/ServicePolicies';
export { default as ServiceTAC } from './screens/ServiceTAC';
export { default as ServiceUrbanJungleHome } from './screens/ServiceUrbanJungleHome';
export { default as UrbanJungleDetail } from './screens/UrbanJungleDetail';
export { AnorakNavigator, UrbanJungleNavigation } from './screens/themes';
