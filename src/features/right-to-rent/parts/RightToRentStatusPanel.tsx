import error from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-error.png';
import more from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-more.png';
import pending from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-pending.png';
import successNoId from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-success-no-id.png';
import success from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-success.png';
import { againTexts, errorTexts, pendingTexts, StatusPanel } from '@/features/identity/shared/StatusPanel';
import type { PanelContent } from '@/features/identity/shared/StatusPanel';
import type { RightToRentVerification } from '@/state/rightToRent';
import { Message } from '@/ui/Message';
import { overview as texts } from '../texts';
import type { CheckProps } from './rows';

const again = { picture: error, ...againTexts };

const panels: Record<RightToRentVerification['status'], PanelContent> = {
  // The overview leaves for the choice of an ID.
  NO: {},
  NOT_STARTED: {},
  IN_PROGRESS: {},
  VERIFICATION: { picture: pending, ...pendingTexts },
  READY_TO_VERIFY: { picture: more },
  VERIFIED: { picture: success },
  BLOCKED: { picture: error, title: errorTexts.title, message: texts.contactSupport },
  ERROR: { picture: error, ...errorTexts },
  CANCELLED: again,
};

export const RightToRentStatusPanel = ({ check: { status, type, isInternational } }: CheckProps) => {
  if (isInternational) {
    return (
      <>
        <StatusPanel picture={error} title={texts.resubmit} />
        <Message type="error" text={texts.notValidProof} mt={0} />
      </>
    );
  }
  const isInPerson = status === 'VERIFIED' && type === 'MANUAL';
  return <StatusPanel {...(isInPerson ? { picture: successNoId } : (panels[status] ?? again))} />;
};
