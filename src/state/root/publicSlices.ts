import { app } from '../app';
import { auth } from '../auth';
import { dfiInviteToRent } from '../dfiInviteToRent';
import { dovrelGrow } from '../dovrelGrow';
import { featureToggle } from '../featureToggle';
import { locale } from '../locale';
import { referralProgram } from '../referralProgram';
import { resetPassword } from '../resetPassword';
import { smartPopup } from '../smartPopup';

/** The slices that public pages use. They are in the initial bundle. */
export const publicSlices = {
  app,
  auth,
  dfiInviteToRent,
  dovrelGrow,
  featureToggle,
  locale,
  referralProgram,
  resetPassword,
  smartPopup,
};
