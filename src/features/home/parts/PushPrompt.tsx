export { EnablePushNotificationsDialog as default } from '@/features/reminders/shared/EnablePushNotificationsDialog';
