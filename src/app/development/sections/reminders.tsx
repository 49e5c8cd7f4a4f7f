import { useState } from 'react';
import { View } from 'react-native';
import { EnablePushNotificationsDialog } from '@/features/reminders/shared/EnablePushNotificationsDialog';
import { ReminderDialogUI } from '@/features/home/parts/ReminderDialog';
import { ReminderOffers, useReminderOffers } from '@/features/reminders/shared/ReminderOffers';
import { Button } from '@/ui/Button';
import type { Section } from '../section';

const noop = () => {};

/** Needs a signed-in renter to load offers for. */
const Offers = () => {
  const { logTap: _, ...offers } = useReminderOffers('savings');
  return <ReminderOffers {...offers} border />;
};

const Reminder = () => {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button height="medium" type="secondary" text="Open" onPress={() => setVisible(true)} />
      <ReminderDialogUI
        isVisible={isVisible}
        closeDialog={() => setVisible(false)}
        products={['RENT_TRACKING', 'ADDRESS_CHANGER']}
        open={noop}
      />
    </>
  );
};

const Prompt = () => {
  const [isWanted, setWanted] = useState(false);
  return (
    <View>
      <Button height="medium" type="secondary" text="Ask for a reminder" onPress={() => setWanted(!isWanted)} />
      {isWanted && <EnablePushNotificationsDialog isForceVisible />}
    </View>
  );
};

export const section: Section = {
  title: 'Reminders of products',
  samples: {
    'Offers to be reminded of': Offers,
    'A reminder, on phones': Reminder,
    'Turn on notifications, on phones': Prompt,
  },
};
