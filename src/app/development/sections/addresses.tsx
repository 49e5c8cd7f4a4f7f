import { useState } from 'react';
import { View } from 'react-native';
import houseBird from '@/assets/pictures/address/house-bird.png';
import { ToastController } from '@/core/toasts';
import type { PostalAddress } from '@/state/types/address';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { AddressChoice, asHistory } from '@/ui/address/AddressChoice';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { MoveInMonth } from '@/ui/address/MoveInMonth';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { CalendarDialog } from '@/ui/forms/CalendarDialog';
import { FlowPage } from '@/ui/page/FlowPage';
import { ToolIntro, faqSection } from '@/ui/page/ToolIntro';
import { page } from '../section';
import type { Section } from '../section';

const say = (title: string) => () => ToastController.showSuccess({ title });

const history = [
  { id: '1', addressLine: 'Flat 2, Rose Court, 10 High Street, Leeds, LS1 4AP', addressDate: 'mar 2021' },
  { id: '2', addressLine: '7 Mill Lane, York, YO1 7HH', addressDate: 'jan 2019' },
];

const NewAddress = () => {
  const [step, setStep] = useState<'search' | 'form' | 'month'>('search');
  const [address, setAddress] = useState<PostalAddress>();
  const search = () => setStep('search');
  const openForm = (found?: PostalAddress) => {
    setAddress(found);
    setStep('form');
  };
  const frame = { title: 'Where is the property you’re renting?', onClose: search };
  if (step === 'search') return <PostcodeSearch {...frame} onSelect={openForm} onEnterManually={() => openForm()} />;
  if (step === 'form') {
    return (
      <ManualAddress
        {...frame}
        address={address}
        onBack={search}
        onSearch={search}
        onSubmit={setAddress}
        onSuccess={() => setStep('month')}
      />
    );
  }
  return (
    <MoveInMonth
      {...frame}
      title="When did you move into the property?"
      backText="Address"
      onBack={() => setStep('form')}
      onSubmit={say('Submitted')}
    />
  );
};

const ChooseAddress = () => {
  const [id, setId] = useState<string>();
  return (
    <FlowPage
      title="Your address"
      backText="Your details"
      onBack={say('Back')}
      onClose={say('Close')}
      message={{ text: 'We can only track the rent of your current address.' }}
      footer={<Button text="Continue" disabled={!id} onPress={say('Continue')} />}
    >
      <AddressChoice
        label="Your address"
        options={asHistory(history)}
        value={id}
        onChange={setId}
        add={{ text: 'Add another address', onPress: say('Add') }}
      />
    </FlowPage>
  );
};

const WithOptions = () => {
  const [id, setId] = useState('1');
  return (
    <View style={{ padding: 20 }}>
      <AddressChoice label="Choose one" options={history} value={id} onChange={setId} onOptionsPress={say('Options')} />
    </View>
  );
};

const ChooseDay = () => {
  const [isOpen, setOpen] = useState(false);
  const [day, setDay] = useState<string>();
  return (
    <View style={{ padding: 20 }}>
      <Button text={day ?? 'Choose a day'} onPress={() => setOpen(true)} />
      <CalendarDialog
        title="Please tell us your tenancy start date"
        backText="Your details"
        btnText="Continue"
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onDateSelect={setDay}
      />
    </View>
  );
};

const Intro = () => (
  <ToolIntro
    banner={<P style={{ padding: 16, color: 'white' }}>A banner, such as an offer to upgrade</P>}
    title="Rent Tracking"
    subTitle="Improve your credit health by simply tracking your rent payments."
    time="Takes 2 mins"
    agencies={['Experian', 'Equifax', 'TransUnion']}
    sections={[
      { title: 'What is it?', text: 'We report your rent to credit agencies.', note: 'No hard checks required.' },
      { title: 'Just confirm:', items: ['Your name', 'Your date of birth', 'Your current address'] },
      faqSection('For more information about Rent Tracking ', say('FAQ')),
    ]}
    picture={houseBird}
    button={{ text: 'Get started', onPress: say('Get started') }}
    onClose={say('Close')}
  />
);

export const section: Section = {
  title: 'Flows and addresses',
  samples: {
    'New address': page(NewAddress),
    'Address choice': page(ChooseAddress),
    'Address cards with options': WithOptions,
    'Calendar dialog': ChooseDay,
    'Tool intro': page(Intro),
  },
};
