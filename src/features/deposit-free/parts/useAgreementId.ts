/*
 * Gives a screen the decoded agreement id from its route.
 */
import { decode } from '@/core/navigation/match';
import { useMatch } from '@/ui/Routes';

export const useAgreementId = () => decode(useMatch().params.agreementId);
