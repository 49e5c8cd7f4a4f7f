import type { ComponentProps } from 'react';
import logo from '@/assets/pictures/jmi/dovrel-move-wide.png';
import picture from '@/assets/pictures/jmi/jmi-complete.png';
import { CentrallyImageDialog } from '@/ui/dialogs/CentrallyImageDialog';

type Props = Omit<ComponentProps<typeof CentrallyImageDialog>, 'source'>;

const logoStyle = { width: 177, height: 36 };

/** The result dialog of the hand-off and of its reminder. */
export const JMIComplete = (props: Props) => (
  <CentrallyImageDialog
    {...props}
    source={picture}
    logo={logo}
    logoStyle={logoStyle}
    titleFontSize={26}
    btnFontWeight={500}
  />
);
