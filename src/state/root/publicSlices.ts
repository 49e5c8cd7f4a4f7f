import { app } from '../app';
import { auth } from '../auth';
import { dfiInviteToRent } from '../dfiInviteToRent';
import { dovrelGrow } from '../dovrelGrow';
import { featureToggle } from '../featureToggle';
import { locale } from '../locale';
import { referralProgram } from '../referralProgram';
import { resetPassword } from '../resetPassword';

/** What the pages read or write that need no session. These slices come with the first download. */
export const publicSlices = {
  app,
  auth,
  dfiInviteToRent,
  dovrelGrow,
  featureToggle,
  locale,
  referralProgram,
  resetPassword,
};
