import { Image } from 'react-native';
import logo from '@/assets/pictures/connect/partner-firm-logo.png';
import { partnerFirm } from '../texts';

export const PartnerLogo = () => <Image source={logo} alt={partnerFirm} style={{ width: 170, height: 28 }} />;
