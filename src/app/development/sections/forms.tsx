/*
 * Shows page layouts, containers and small display pieces as samples, mostly from fixed props. The
 * calendar is the exception: it is controlled and needs state to respond to a choice. Samples that
 * are whole pages go through the page helper, while the others are plain components. Handlers do
 * nothing, so pressing a button changes nothing here.
 */
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Error } from '@/ui/Error';
import { FormPage } from '@/ui/page/FormPage';
import { InfoIcon } from '@/ui/InfoIcon';
import { SuccessContent } from '@/ui/page/SuccessContent';
import { P, TextDivider, Title } from '@/ui/Text';
import { UserCircle } from '@/ui/UserCircle';
import { BlueContainer, CardContainer, ContentContainer, WhiteContainer } from '@/ui/page/containers';
import { Calendar } from '@/ui/forms/Calendar';
import { page } from '../section';
import type { Section } from '../section';

const nothing = () => {};

/**
 * A component of its own because the calendar does not keep the chosen day itself: value comes
 * from this state and onChange writes it back.
 */
const Dates = () => {
  // Starts seven days after the minDate of 2026-05-13, so there are earlier days on both sides of
  // the limit to try.
  const [day, setDay] = useState('2026-05-20');
  return <Calendar value={day} onChange={setDay} minDate="2026-05-13" />;
};

/**
 * The two form pages differ in where their button goes: the first passes it as footer, the second
 * as pageFooter, which is the variant that stays. The second also has no children, so it shows the
 * page with an empty body. Among the user circles, one has an accented first name and an empty
 * last name, which covers initials built from a single name.
 */
export const section: Section = {
  title: 'Form pages and containers',
  samples: {
    'Form page': page(() => (
      <FormPage
        title="Your income"
        onInfoIconPress={nothing}
        subtitle="Tell us what you earn"
        text={['We compare it with your rent. ', 'Nobody else sees it. ']}
        linkText="Learn more"
        onLinkTextClick={nothing}
        boldText=" It takes two minutes."
        primaryText="Add each job by itself"
        footer={<Button text="Save" onPress={nothing} />}
      >
        <P style={{ paddingVertical: 20 }}>Here stand the fields.</P>
        <Error hasIcon text="Please check your income and try again." />
      </FormPage>
    )),
    'Form page with a footer that stays': page(() => (
      <FormPage
        title="Your rent"
        hasBorderBottom={false}
        rightContent={<UserCircle dark firstName="anna" lastName="smith" testID="circle" />}
        pageFooter={<Button text="Continue" onPress={nothing} />}
      />
    )),
    Calendar: Dates,
    // Fills the title, subtitle and text props together to show how they stack. The leading spaces
    // in titleDescription and postTitle belong to the text and keep the words apart when the
    // pieces are joined to the title, as in £1,250 and tracked.
    Success: () => (
      <SuccessContent
        title="£1,250"
        titleDescription=" tracked"
        postTitle=" a month"
        subTitle="Well done"
        subTitleDescription="Your rent now counts."
        smallTitle="What comes next"
        primaryText="We tell the credit agencies"
        text="It takes about six weeks until it shows in your report."
        smallText="You can stop at any time."
      />
    ),
    // Sets a plain error beside one with an icon, a longer text and its bottom margin set to zero.
    Errors: () => (
      <>
        <Error text="This e-mail address is taken already." />
        <Error hasIcon text="Your bank did not answer. Please try again in a few minutes." mb={0} />
      </>
    ),
    // Nests the same kind of content in a white and a blue band, so the effect of the surrounding
    // container on texts and lines can be compared. The divider stands outside the
    // ContentContainer but still inside the blue band, since it is meant to show the light line.
    Bands: () => (
      <View style={{ padding: 20, gap: 20 }}>
        <WhiteContainer hasPaddings>
          <ContentContainer smallPadding>
            <P>A white band</P>
          </ContentContainer>
        </WhiteContainer>
        <BlueContainer hasPaddings>
          <ContentContainer hasBorderBottom>
            <Title>A blue band</Title>
            <P>Texts turn light in it, and so do lines.</P>
          </ContentContainer>
          <TextDivider mt={10} mb={10} />
        </BlueContainer>
        <CardContainer style={{ padding: 16 }}>
          <P>A card</P>
        </CardContainer>
      </View>
    ),
    'People and signs': () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 20, backgroundColor: '#eeecfc' }}>
        <UserCircle firstName="anna" lastName="smith" />
        <UserCircle dark firstName="Émile" lastName="" size={60} fs={24} />
        <UserCircle image={experian} size={60} imageWidth={48} />
        <InfoIcon onPress={nothing}>
          <P>Credit indicator</P>
        </InfoIcon>
      </View>
    ),
  },
};
