import { isEmbeddedPartner } from '@/core/domain/partners';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { EMBEDDED_PARTNER_CONTENT } from '@/core/services/remoteKeys';
import { useAsync } from '@/core/api/useAsync';
import type { EmbeddedContents } from './partnerLooks';

const read = () => RemoteConfig.getParsedJSON<EmbeddedContents>(EMBEDDED_PARTNER_CONTENT);

/** The embedded partners' remote config, if the visitor came through one of them. */
export const useEmbeddedContents = (partner?: string) => useAsync(read, { isManual: !isEmbeddedPartner(partner) });
