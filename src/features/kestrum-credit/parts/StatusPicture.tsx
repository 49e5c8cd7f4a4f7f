/*
 * Shows the header picture for the active or inactive state, 300 high on web and 238 elsewhere;
 * without `onClose`, as after a failed activation, the header gets no press handler.
 */
import active from '@/assets/pictures/kestrum-credit/kestrum-credit-active.png';
import inactive from '@/assets/pictures/kestrum-credit/kestrum-credit-inactive.png';
import { isWeb } from '@/platform/os';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';

export const StatusPicture = ({ isActive, onClose }: { isActive: boolean; onClose?: () => unknown }) => (
  <HeaderWithImage
    source={isActive ? active : inactive}
    height={isWeb ? 300 : 238}
    closeTestID="x-close-btn"
    onPress={onClose}
  />
);
