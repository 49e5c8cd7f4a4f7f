import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { push } from '@/core/navigation/actions';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Button } from '@/ui/Button';
import { Loadable } from '@/ui/loading/Loadable';
import { Message } from '@/ui/Message';
import type { MessageType } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { PageContent } from '@/ui/page/PageContent';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { page } from '../section';
import type { Section } from '../section';

const noop = () => {};
const words = 'We ask for three years of addresses, so that a landlord can see where you have lived. ';

const Step = () => {
  const dispatch = useAppDispatch();
  return (
    <StepPage
      header={{ onLeftBtnPress: noop, leftBtnText: 'Address history', onCloseBtnPress: noop }}
      pageContent={{
        title: 'Where do you live now?',
        text: 'Start with the address on your tenancy agreement.',
        onIconPress: noop,
      }}
      message={{ text: 'You can change this later.', withLightning: true }}
      pageFooter={<Button text="Continue" onPress={() => dispatch(push('/server-unavailable'))} />}
    >
      {Array.from({ length: 12 }, (_, index) => (
        <P key={index}>{words}</P>
      ))}
    </StepPage>
  );
};

const TwoInFooter = () => (
  <StepPage
    whiteBackground
    header={{ onCloseBtnPress: noop, withHelp: false, whiteHeader: true }}
    pageContent={{ title: 'Main Street 5', subTitle: 'Since May 2021', caption: 'Rented from a private landlord' }}
    message={{ type: 'warn', text: 'Your landlord has not answered yet.', iconName: 'clock', iconSize: 24 }}
    pageFooter={
      <>
        <TouchableIcon label="Delete" icon="trash" size={24} />
        <Button text="Done" height="medium" fontSize={14} onPress={noop} />
      </>
    }
  />
);

const Failing = () => {
  throw new Error('Shown on purpose');
};

const Broken = () => {
  const [isBroken, setBroken] = useState(false);
  return <Page>{isBroken ? <Failing /> : <Button text="Break this page" onPress={() => setBroken(true)} />}</Page>;
};

const kinds: MessageType[] = ['info', 'error', 'dark', 'warn', 'normal'];

export const section: Section = {
  title: 'Pages',
  samples: {
    'Step page': page(Step),
    'Step page with two things to do': page(TwoInFooter),
    'A page that fails': page(Broken),
    Headings: () => (
      <View>
        <PageContent
          title="Your rent and the bills that come with it"
          contentWithPH
          iconName="edit"
          iconText="Edit"
          iconTextAlign="right"
          onIconPress={noop}
          subTitle="£1,250 a month"
          subTitleCaption="Paid on the first"
          caption="Two people share it"
          smallText="We read this from your bank."
          text="Landlords see the total, never the single payments."
          darkText
        />
        <PageContent title="Income" contentWithPH onIconPress={noop} />
      </View>
    ),
    Notices: () =>
      kinds.map((type) => (
        <Message
          key={type}
          type={type}
          text={`A notice of the kind "${type}". ${words}`}
          withLightning
          iconName="info"
          iconSize={20}
        />
      )),
    'Notice with everything': () => (
      <Message
        title="Bank connection"
        additionalText="Your connection ends in 7 days"
        text="Connect again to keep your passport up to date."
        bold={false}
        withButton
        buttonProps={{ text: 'Connect again', height: 'small', fontSize: 14, onPress: noop }}
      />
    ),
    Waiting: () => (
      <Loadable isLoading error="" onRetry={noop}>
        {null}
      </Loadable>
    ),
    'Waiting in the shape of what comes': () => (
      <Loadable isLoading error="" onRetry={noop} waiting={<Skeleton shape="cards" />}>
        {null}
      </Loadable>
    ),
    'Loading failed': () => (
      <Loadable isLoading={false} error="We could not load your addresses." onRetry={noop}>
        {null}
      </Loadable>
    ),
  },
};
