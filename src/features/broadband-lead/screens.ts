export { default as RirIdeduduList } from './screens/RirIdeduduList';
export { default as SkyAddAddress } from './screens/SkyAddAddress';
export { default as SkyDate } from './screens/SkyDate';
export { default as SkyHome } from './screens/SkyHome';
export { default as SkyLoad } from './screens/SkyLoad';
export { default as SkyManualAddressPage } from './screens/SkyManualAddressPage';
export { default as SkyPersonalDetail } from './screens/SkyPersonalDetail';
