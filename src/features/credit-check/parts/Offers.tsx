import { ReminderOffers, useReminderOffers } from '@/features/reminders/shared/ReminderOffers';

/** The reminder offers of a result page. What is ticked is sent when the page closes. */
export const Offers = ({ section }: { section: 'credit_check' | 'DOVREL_GROW' }) => (
  <ReminderOffers {...useReminderOffers(section, 'CREDIT_CHECK')} border />
);
