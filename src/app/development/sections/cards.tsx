import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { ArrowIcon, LCStatusWrapper, LCTitle, LeasecardHeaderWrapper, StatusText } from '@/ui/accordion/parts';
import { CardContainer } from '@/ui/page/containers';
import { Card } from '@/ui/lists/Card';
import { Entrance } from '@/ui/lists/Entrance';
import { IconList } from '@/ui/lists/IconList';
import { List } from '@/ui/lists/List';
import { page } from '../section';
import type { Section } from '../section';

const nothing = () => {};
const reasons = [
  'You pay your rent by bank transfer',
  'Your tenancy began at least a month ago, and it has your name in it',
];

type SectionProps = Partial<Parameters<typeof AccordionSection>[0]> & { startsOpen?: boolean };

const Unfolds = ({ startsOpen = false, ...props }: SectionProps) => {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const [isLong, setLong] = useState(false);
  return (
    <AccordionSection isOpen={isOpen} setIsOpen={setIsOpen} {...props}>
      <List items={isLong ? [...reasons, ...reasons] : reasons} />
      <Button type="tertiary" height="small" text={isLong ? 'Less' : 'More'} onPress={() => setLong(!isLong)} />
    </AccordionSection>
  );
};

const LeasecardSection = () => {
  const [isOpen, setIsOpen] = useState(false);
  const header = (
    <LeasecardHeaderWrapper>
      <LCStatusWrapper>
        <LCTitle bold>Sharing</LCTitle>
        <StatusText statusType="success">2 connected</StatusText>
      </LCStatusWrapper>
      <ArrowIcon isOpen={isOpen} right={0} />
    </LeasecardHeaderWrapper>
  );
  return (
    <AccordionSection isOpen={isOpen} setIsOpen={setIsOpen} header={header} withPH={false}>
      <P>Hillside Lettings</P>
    </AccordionSection>
  );
};

const Rows = () => {
  const [round, setRound] = useState(0);
  return (
    <View style={{ padding: 16 }}>
      <Button height="medium" type="secondary" text="Again" onPress={() => setRound(round + 1)} />
      {['Rent', 'Income', 'Savings', 'References'].map((name, index) => (
        <Entrance key={`${round} ${name}`} order={index}>
          <CardContainer style={{ padding: 16 }}>
            <P>{name}</P>
          </CardContainer>
        </Entrance>
      ))}
    </View>
  );
};

export const section: Section = {
  title: 'Sections, lists and cards',
  samples: {
    'Section that unfolds': () => <Unfolds title="Tenancy" status="Complete" statusType="success" />,
    'Section, open at first, between lines': () => (
      <Unfolds startsOpen title="Why was I not found?" boldText allBordered borderColor="greyMedium" mb={0} />
    ),
    'Section that loads': () => <Unfolds title="Offers" isLoading />,
    'Section of the Leasecard': LeasecardSection,
    'List with dots': () => (
      <List
        items={[
          ...reasons,
          {
            text: 'Read how we use your data before you start',
            linkText: 'how we use your data',
            link: 'https://example.com',
          },
        ]}
      />
    ),
    'List with ticks': () => <IconList listItems={reasons} icon={{}} />,
    'List with hollow dots': () => (
      <IconList listItems={reasons} icon={{ type: 'dots', empty: true }} smallText={false} />
    ),
    'Rows that come in': Rows,
    Card: page(() => (
      <Card
        withCardHead
        withComingSoon
        header="Credit check"
        subHeader="See what a landlord sees"
        withSubHeaderDivider
        content={[
          { title: 'What you need', texts: reasons, withDivider: true },
          { title: 'What it costs', texts: ['Nothing.'] },
        ]}
        withFooterDivider
        footerBtn="Get started"
        onPress={nothing}
        subCardText="Looking at it doesn’t change your score."
      />
    )),
    'Card as a page': page(() => (
      <Card
        asPage
        verticalAlign="top"
        buttonType="big"
        header="Not yet"
        subHeader="Your tenancy is too young"
        footerBtn="Remind me"
      />
    )),
  },
};
