import { Image } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import council from '@/assets/pictures/small/council.png';
import loan from '@/assets/pictures/small/loan.png';
import tv from '@/assets/pictures/small/tv.png';
import water from '@/assets/pictures/small/water.png';

const pictures: Record<string, ImageSourcePropType | undefined> = {
  'Water provider': water,
  HMRC: council,
  'Council Tax': council,
  'Electoral Roll': council,
  'Student Loans': loan,
  'TV Licensing': tv,
};

export const ServicePicture = ({ service, size }: { service: string; size: number }) => (
  <Image source={pictures[service]} alt="" style={{ width: size, height: size }} />
);
