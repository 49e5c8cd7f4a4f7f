import { useEffect } from 'react';
import { useAsync } from '@/core/api/useAsync';
import { chatUrl } from '@/core/config';
import { generateRandomString } from '@/core/formatters';
import { ZendeskChat } from '@/core/services/ZendeskChat';
import { LocalStorage } from '@/core/storage';
import { helpDeskChat } from '@/platform/helpDeskChat';
import { isWeb } from '@/platform/os';
import { getHelpSettings } from '@/state/shared/marketplace/api';
import { formatHelpSettings } from '../settings';

/** Resumes the renter's conversation. The id is forgotten at sign-out, which ends it for this device. */
const conversationUrl = async () => {
  const stored = await LocalStorage.getItem('chatConversation');
  const id = stored ?? generateRandomString();
  if (!stored) await LocalStorage.setItem('chatConversation', id);
  return `${chatUrl}?conversation=${id}`;
};

const loadChat = async () => {
  const isAllowed = formatHelpSettings(await getHelpSettings()).renter_app_help_show_chat === true;
  const hasWidget = helpDeskChat.hasWidget();
  if (!isAllowed || !(hasWidget || chatUrl)) return undefined;
  return { url: hasWidget ? '' : await conversationUrl() };
};

/**
 * The URL of the hosted chat page, if it is offered. In the browser the host page's own widget takes its place, and
 * shows for as long as the screen does.
 */
export const useChat = () => {
  const { value: chat } = useAsync(loadChat);
  const isOffered = Boolean(chat);
  useEffect(() => {
    if (!isWeb) return undefined;
    if (isOffered) void ZendeskChat.startChat();
    return () => void ZendeskChat.hideChat();
  }, [isOffered]);
  return chat?.url;
};
