// The rent affordability calculator and its quiz.
import { tone } from '../colour.ts';
import { person } from '../people.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bush, day, house, tree } from '../places.ts';
import { circle, far, sparkle } from '../shapes.ts';
import { coin, coins, spot, thing } from '../things.ts';

/**
 * Builds a whole table entry, so that tiles differ only in the name they pass. The drawing is
 * wrapped in a function, so a wrong name does not surface when the table is loaded, only when that
 * tile is drawn.
 */
const tile = (what: string): Picture => [72, 72, () => spot(72, 72, what)];

/**
 * The keys become the pictures' names, so even a respelling renames a picture. In the first one,
 * the front hill peaks at 340 and meets the sides at 356, which is why the house, trees and person
 * have their bases between 350 and 362. The circles of `interest_bg` reach past the 300 by 300 box
 * and are cut off at its edge. Both are translucent, and where they overlap the tint adds up to 1
 * - 0.82 * 0.78, about 36%. The list of tiles needs 72 by 72 each; `tile_final` calls `spot`
 * itself because it is 100 by 100.
 */
export const pictures: Pictures = {
  'affordability/rent-affordability': [
    625,
    390,
    () => [
      day(625, 390),
      [house({ x: 378, y: 350, size: 124 }), tree(528, 352, 140), bush(462, 356, 16), bush(104, 356, 18)],
      person({ x: 230, y: 362, h: 210, pose: 'give', hair: 'bob', skin: 'tan', top: 'green' }),
      [coins(304, 358, 18, 4), coin(294, 212, 16), sparkle(312, 164, 8)],
    ],
  ],
  'aff_interest/initial_rent_affordibility': [
    104,
    104,
    () => [
      [circle(52, 54, 48, tone('violet', 2)), thing('pig', 52, 92, 68)],
      [coin(54, 24, 12), sparkle(88, 16, 7)],
    ],
  ],
  'aff_interest/interest_bg': [
    300,
    300,
    () => [far(circle(280, 290, 230, tone('violet', 2)), 0.18), far(circle(280, 290, 140, tone('violet', 2)), 0.22)],
  ],
  'aff_interest/tile_final': [100, 100, () => spot(100, 100, 'party-popper')],

  'aff_interest/tile-start1': tile('seedling'),
  'aff_interest/tile-start2': tile('airplane'),
  'aff_interest/key_blue': tile('key'),
  'aff_interest/house_after_year': tile('spiral-calendar'),
  'aff_interest/ownership_yes': tile('house-with-garden'),
  'aff_interest/ownership_no': tile('office-building'),
  'aff_interest/left-ribbons': tile('wrapped-gift'),
  'aff_interest/big_pink_pig': tile('pig'),
  'aff_interest/financial_saving': tile('bank'),
  'aff_interest/experince_saving': tile('desert-island'),
  'aff_interest/current_saving': tile('purse'),
  'aff_interest/current_no_savings': tile('hourglass-not-done'),
  'aff_interest/pay_debts': tile('credit-card'),
  'aff_interest/cycle': tile('bicycle'),
  'aff_interest/bus': tile('bus'),
  'aff_interest/taxi': tile('taxi'),
  'aff_interest/rent_bike': tile('mobile-phone'),
  'aff_interest/groceries': tile('shopping-cart'),
  'aff_interest/eatout': tile('fork-and-knife-with-plate'),
  'aff_interest/burger': tile('hamburger'),
  'aff_interest/takeout': tile('takeout-box'),
  'aff_interest/chef_cooking': tile('cooking'),
  'aff_interest/eatout_more': tile('clinking-glasses'),
  'aff_interest/gym_membership': tile('identification-card'),
  'aff_interest/exercise_home': tile('house'),
  'aff_interest/gym': tile('running-shoe'),
  'aff_interest/spa': tile('lotus'),
  'aff_interest/track_health_yes': tile('watch'),
  'aff_interest/track_health_no': tile('couch-and-lamp'),
};
