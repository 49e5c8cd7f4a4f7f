import { named } from '@/core/named';
import type { RootState } from '@/core/store';
import { modeSelection as texts } from './texts';

export const MODES = named('TEST', 'LIVE');
export const TEST_SCENARIOS = named('HAPPYPATH', 'FRAUDIDENT', 'CANCELED', 'CHECKPENDING');

/** The flows that can start a vendor session, with the marker that tells the return screen which to finish. */
export const REDIRECTS = {
  CREDIT_CHECK: 'credit-check',
  IDENTITY_VERIFICATION: 'identity-verification',
  RIGHT_TO_RENT: 'right-to-rent',
} as const;

export type SessionOptions = { mode: string; scenario?: string };

/** The start button's state. Mode and scenario are those of an unfinished session, which is resumed as it began. */
export const idnowVerificationSelector = ({
  idnowVerification: { isLoading, verification },
  testSettings,
}: Pick<RootState, 'idnowVerification' | 'testSettings'>) => {
  const isCompleted = verification?.status === 'BLOCKED' || verification?.status === 'VERIFIED';
  const unfinished = isCompleted ? undefined : verification;
  const liveMode = unfinished?.identId ? MODES.LIVE : '';
  return {
    identId: verification?.identId,
    isCurrentVerificationCompleted: isCompleted,
    isLoading,
    shouldUseIdnowTestMode: testSettings.idnow,
    verificationMode: unfinished?.metadata?.testMode ? MODES.TEST : liveMode,
    verificationScenario: unfinished?.metadata?.testScenario ?? '',
  };
};

export const validateModeSelection = ({ mode, scenario }: Partial<SessionOptions>) => ({
  mode: mode ? !Object.hasOwn(MODES, mode) && texts.invalidMode : texts.modeRequired,
  scenario: mode === MODES.TEST && !scenario && texts.outcomeRequired,
});
