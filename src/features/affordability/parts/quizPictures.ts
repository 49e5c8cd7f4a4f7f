/*
 * Finds the picture for a quiz answer from its id and the side it is shown on. Each side has its
 * own map and its own fallback, so an id is looked up on one side alone. The pictures are bundled
 * with the app while the ids come with the questions, so the two can differ and the fallback fills
 * the gap.
 */
import type { ImageSourcePropType } from 'react-native';
import bigPinkPig from '@/assets/pictures/aff_interest/big_pink_pig.png';
import burger from '@/assets/pictures/aff_interest/burger.png';
import bus from '@/assets/pictures/aff_interest/bus.png';
import chefCooking from '@/assets/pictures/aff_interest/chef_cooking.png';
import currentNoSavings from '@/assets/pictures/aff_interest/current_no_savings.png';
import currentSaving from '@/assets/pictures/aff_interest/current_saving.png';
import cycle from '@/assets/pictures/aff_interest/cycle.png';
import eatout from '@/assets/pictures/aff_interest/eatout.png';
import eatoutMore from '@/assets/pictures/aff_interest/eatout_more.png';
import exerciseHome from '@/assets/pictures/aff_interest/exercise_home.png';
import experienceSaving from '@/assets/pictures/aff_interest/experince_saving.png';
import financialSaving from '@/assets/pictures/aff_interest/financial_saving.png';
import groceries from '@/assets/pictures/aff_interest/groceries.png';
import gym from '@/assets/pictures/aff_interest/gym.png';
import gymMembership from '@/assets/pictures/aff_interest/gym_membership.png';
import houseAfterYear from '@/assets/pictures/aff_interest/house_after_year.png';
import keyBlue from '@/assets/pictures/aff_interest/key_blue.png';
import leftRibbons from '@/assets/pictures/aff_interest/left-ribbons.png';
import ownershipNo from '@/assets/pictures/aff_interest/ownership_no.png';
import ownershipYes from '@/assets/pictures/aff_interest/ownership_yes.png';
import payDebts from '@/assets/pictures/aff_interest/pay_debts.png';
import rentBike from '@/assets/pictures/aff_interest/rent_bike.png';
import spa from '@/assets/pictures/aff_interest/spa.png';
import takeout from '@/assets/pictures/aff_interest/takeout.png';
import taxi from '@/assets/pictures/aff_interest/taxi.png';
import tileStart1 from '@/assets/pictures/aff_interest/tile-start1.png';
import tileStart2 from '@/assets/pictures/aff_interest/tile-start2.png';
import trackHealthNo from '@/assets/pictures/aff_interest/track_health_no.png';
import trackHealthYes from '@/assets/pictures/aff_interest/track_health_yes.png';
import type { Side } from './useQuiz';

/**
 * Open to any string key, so a misspelt id compiles without complaint and that answer just gets
 * the fallback picture.
 */
type Pictures = Record<string, ImageSourcePropType>;

/**
 * The left answers have the odd numbers. Within FINANCE and within LIFESTYLE the numbers run on
 * from topic to topic, as from FINANCE_HOUSE_option_5 to FINANCE_SAVING_option_7, but both groups
 * start at 1. The number alone is therefore not unique, and the whole id has to be the key. Two
 * answers may share a picture, as the two with cycle do.
 */
const left: Pictures = {
  FINANCE_HOUSE_option_1: keyBlue,
  FINANCE_HOUSE_option_3: ownershipYes,
  FINANCE_HOUSE_option_5: leftRibbons,
  FINANCE_SAVING_option_7: financialSaving,
  FINANCE_SAVING_option_9: currentSaving,
  FINANCE_SAVING_option_11: bigPinkPig,
  LIFESTYLE_MOBILITY_option_1: cycle,
  LIFESTYLE_MOBILITY_option_3: taxi,
  LIFESTYLE_MOBILITY_option_5: cycle,
  LIFESTYLE_FOOD_option_7: groceries,
  LIFESTYLE_FOOD_option_9: burger,
  LIFESTYLE_FOOD_option_11: chefCooking,
  LIFESTYLE_HEALTH_option_13: gymMembership,
  LIFESTYLE_HEALTH_option_15: gym,
  LIFESTYLE_HEALTH_option_17: trackHealthYes,
};

/**
 * The right answers have the even numbers, each one above its partner on the left:
 * LIFESTYLE_FOOD_option_7 is paired with LIFESTYLE_FOOD_option_8. A new question therefore needs
 * an entry in both maps to get pictures of its own on both sides.
 */
const right: Pictures = {
  FINANCE_HOUSE_option_2: houseAfterYear,
  FINANCE_HOUSE_option_4: ownershipNo,
  FINANCE_HOUSE_option_6: bigPinkPig,
  FINANCE_SAVING_option_8: experienceSaving,
  FINANCE_SAVING_option_10: currentNoSavings,
  FINANCE_SAVING_option_12: payDebts,
  LIFESTYLE_MOBILITY_option_2: bus,
  LIFESTYLE_MOBILITY_option_4: bus,
  LIFESTYLE_MOBILITY_option_6: rentBike,
  LIFESTYLE_FOOD_option_8: eatout,
  LIFESTYLE_FOOD_option_10: takeout,
  LIFESTYLE_FOOD_option_12: eatoutMore,
  LIFESTYLE_HEALTH_option_14: exerciseHome,
  LIFESTYLE_HEALTH_option_16: spa,
  LIFESTYLE_HEALTH_option_18: trackHealthNo,
};

/** An option that is unknown on its side gets that side's category picture. */
export const pictureOf = (side: Side, customId: string) => {
  // Map and fallback are chosen together so that they can't come from different sides.
  // FINANCE_HOUSE_option_2 on side 0 gives tileStart1, although the right map knows it. The
  // own-key check in the next line also keeps an id such as constructor from returning something
  // inherited that is no picture.
  const [pictures, fallback] = side === 0 ? [left, tileStart1] : [right, tileStart2];
  return Object.hasOwn(pictures, customId) ? pictures[customId] : fallback;
};
