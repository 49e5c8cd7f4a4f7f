import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

const withCheck =
  (check: Partial<Me['rightToRent']['check']>) =>
  ({ me }: { me: Me }) =>
    Object.assign(me.rightToRent.check, check);

const manual = withCheck({ type: 'MANUAL', sessionId: undefined });
const documents = [{ documentUrl: 'a', documentName: 'birth-certificate.pdf', createdAt: '2026-01-05T10:00:00Z' }];

export const samples: Samples = {
  '/right-to-rent/allow-access': { shows: 'Access Granted' },
  '/right-to-rent/choose-id-verification': { shows: 'Passport - GB' },
  '/right-to-rent/introduction': { shows: 'UK / IE Passport' },
  '/right-to-rent/manual': { shows: 'Tell your Agent how' },
  '/right-to-rent/manual/:evidenceType': [
    { prepare: manual, params: { evidenceType: 'SHARE_CODE' }, shows: 'Proof Details' },
    { prepare: manual, params: { evidenceType: 'RTR_TIME_LIMITED' }, shows: 'Additional Information' },
  ],
  '/right-to-rent/overview': [
    { shows: 'GB Passport' },
    { prepare: withCheck({ status: 'READY_TO_VERIFY', documents }), shows: 'birth-certificate.pdf' },
  ],
};
