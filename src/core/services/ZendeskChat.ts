import { helpDeskChat } from '@/platform/helpDeskChat';
import { isIos, isWeb } from '@/platform/os';
import { serviceKeys } from '../config';
import { attempt } from './reported';

/** The live chat with the support team. Failures are reported, never thrown. */
export const ZendeskChat = {
  /** Once, at start. */
  initialize: () =>
    attempt('[Zendesk Chat]: Failed to initialize SDK', () =>
      isWeb
        ? helpDeskChat.placeBehindApp()
        : helpDeskChat.initialize(isIos ? serviceKeys.chatIos : serviceKeys.chatAndroid),
    ),
  startChat: () => attempt('[Zendesk Chat]: Failed to start messaging', helpDeskChat.start),
  hideChat: () => attempt('[Zendesk Chat]: Failed to hide the widget', helpDeskChat.hide),
  /** Keeps the conversation from the next user of the device. */
  endChat: () => attempt('[Zendesk Chat]: Failed to end the conversation', helpDeskChat.end),
};
