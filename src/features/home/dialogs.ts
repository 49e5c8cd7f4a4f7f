export { default as BankDisconnectCard } from './parts/BankDisconnectCard';
export { ConnectionRequestDialog } from '@/features/guarantors/shared/ConnectionRequestDialog';
export { default as InviteNotificationDialog } from './parts/InviteNotificationDialog';
export { default as OffersDialog } from './parts/OffersDialog';
export { default as PartnerCodeResult } from './parts/PartnerCodeResult';
export { PartnerPermissionRequestNotification } from '@/features/partners/shared/PartnerPermissionRequestNotification';
export { EnablePushNotificationsDialog as PushPrompt } from '@/features/reminders/shared/EnablePushNotificationsDialog';
export { default as ReminderDialog } from './parts/ReminderDialog';
export { default as SmartPopup } from './parts/SmartPopup';
