export { EnablePushNotificationsDialog as default } from '../shared/EnablePushNotificationsDialog';
