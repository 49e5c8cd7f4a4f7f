/*
 * Shows the header components side by side, each with the props that bring out one variant. Most
 * handlers do nothing, so the headers can be pressed without leaving the page; the connected
 * dialog headers are different and use a handler that calls push for the home route.
 */
import headerPicture from '@/assets/pictures/sign-in/header.png';
import { push } from '@/core/navigation/actions';
import { ConnectedDialogHeader, DialogHeader } from '@/ui/headers/DialogHeader';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { ModalHeadContent, ModalHeader } from '@/ui/headers/ModalHeader';
import { TabHeader } from '@/ui/headers/TabHeader';
import { StepHeader } from '@/ui/headers/StepHeader';
import type { Section } from '../section';

const noop = () => {};
/**
 * Calls push at the time of the press and returns its result, so whoever invokes the handler
 * receives it. Adding braces without a return would drop that result.
 */
const home = () => push('/home');
/**
 * Long enough to show how a header copes when the title competes with its buttons for room.
 */
const longTitle = 'Tell us about the home that you are renting now and since when';

/**
 * TabHeader is listed directly because it needs no props here; the others are wrapped in functions
 * that supply theirs.
 */
export const section: Section = {
  title: 'Headers',
  samples: {
    'Dialog header': () => <ConnectedDialogHeader title="Settings" options={{ goBack: home, onClose: home }} />,
    'Dialog header with help': () => (
      <ConnectedDialogHeader title={longTitle} options={{ goBack: home, onClose: home }} withHelpIcon />
    ),
    'Dialog header, title only': () => <DialogHeader title="Legal documents" options={{ withoutBorder: true }} />,
    'Modal header': () => <ModalHeader title="Connect bank" onBackPress={noop} onClosePress={noop} helpIcon />,
    'Modal header, large back': () => <ModalHeader title="Nuvaro™" onBackPress={noop} newIcon helpIcon />,
    'Modal header, coloured': () => <ModalHeader color="#EAEAFF" noBorder onClosePress={noop} />,
    'Head of a card': () => <ModalHeadContent title="Delete this address?" titleFS={18} onClosePress={noop} />,
    'Step header': () => <StepHeader onLeftBtnPress={noop} leftBtnText="Personal details" onCloseBtnPress={noop} />,
    'Step header, close only': () => (
      <StepHeader withHelp={false} onCloseBtnPress={noop} closeBtnText="Save" whiteHeader />
    ),
    'Tab header': TabHeader,
    'Picture header': () => (
      <HeaderWithImage source={headerPicture} height={180} onLeftBtnPress={noop} onPress={noop} />
    ),
  },
};
