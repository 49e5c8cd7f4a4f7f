import { useEffect } from 'react';
import { useAsync } from '@/core/api/useAsync';
import { ZendeskChat } from '@/core/services/ZendeskChat';
import { isWeb } from '@/platform/os';
import { getHelpSettings } from '@/state/shared/marketplace/api';
import { formatHelpSettings } from '../settings';

const loadSettings = async () => formatHelpSettings(await getHelpSettings());

/** Whether the live chat is allowed. In the browser its widget then shows for as long as the screen does. */
export const useChat = () => {
  const isAllowed = useAsync(loadSettings, true, true).value?.renter_app_help_show_chat === true;
  useEffect(() => {
    if (!isWeb) return undefined;
    if (isAllowed) void ZendeskChat.startChat();
    return () => void ZendeskChat.hideChat();
  }, [isAllowed]);
  return isAllowed;
};
