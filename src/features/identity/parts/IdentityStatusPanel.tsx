/*
 * Picks picture and wording for a verification status and passes them to the shared StatusPanel,
 * with a default for a status that isn't in the table.
 */
import unknown from '@/assets/pictures/identity-verification/icon-default.png';
import error from '@/assets/pictures/identity-verification/icon-error.png';
import pending from '@/assets/pictures/identity-verification/icon-pending.png';
import successNoId from '@/assets/pictures/identity-verification/icon-success-no-id.png';
import success from '@/assets/pictures/identity-verification/icon-success.png';
import type { UserIdentityVerification } from '../api';
import { againTexts, errorTexts, pendingTexts, StatusPanel } from '../shared/StatusPanel';
import type { PanelContent } from '../shared/StatusPanel';

type Status = UserIdentityVerification['status'];

/**
 * Typed by the full set of statuses, so a new one doesn't compile until it has a panel. Those with
 * only a picture bring no texts of their own.
 */
const panels: Record<Status, PanelContent> = {
  BLOCKED: { picture: success },
  ERROR: { picture: error, ...errorTexts },
  IN_PROGRESS: { picture: pending, ...pendingTexts },
  NO_PHOTO_ID: { picture: successNoId },
  VERIFICATION: { picture: pending, ...pendingTexts },
  VERIFIED: { picture: success },
};

/**
 * The types rule the fallback out, but the status comes from the server at run time and may be one
 * this build doesn't know.
 */
export const IdentityStatusPanel = ({ status }: { status: Status }) => (
  <StatusPanel {...(panels[status] ?? { picture: unknown, ...againTexts })} />
);
