import type { ImageSourcePropType } from 'react-native';
import groceries from '@/assets/pictures/budget/groceries-big.png';
import household from '@/assets/pictures/budget/household-big.png';
import insurance from '@/assets/pictures/budget/insurance-big.png';
import subscription from '@/assets/pictures/budget/subscription-big.png';
import transport from '@/assets/pictures/budget/transport-big.png';
import general from '@/assets/pictures/small/coffee.png';
import rent from '@/assets/pictures/small/key.png';
import type { Category } from '../constants';

export const categoryPictures: Record<Category, ImageSourcePropType> = {
  RENT: rent,
  HOUSEHOLD_BILLS: household,
  TRANSPORT: transport,
  INSURANCE: insurance,
  SUBSCRIPTIONS: subscription,
  GROCERIES: groceries,
  GENERAL: general,
  INCOME: general,
};
