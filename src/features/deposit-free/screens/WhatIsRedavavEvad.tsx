/*
 * Builds a long read-only explanation page from the wording in infoTexts. Group puts a small
 * heading over its children, and ListContent fills a Group with a dotted list; the page strings
 * these together in two sections set apart by dividers. Done goes back one step and names the
 * services path for the case that there is no screen to go back to.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { IconList } from '@/ui/lists/IconList';
import { FormPage } from '@/ui/page/FormPage';
import { LinkText, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { whatIsRedavavEvad as texts } from '../infoTexts';
import { HelpButton, InfoHeader, Section, Sections } from '../parts/layout';
import { SERVICES_PATH } from '../paths';

/**
 * The negative top margin pulls the sub-list up towards the list before it, so that the two read
 * as one, and the left padding indents it.
 */
const useStyles = createStyles(() => ({
  group: { gap: 6 },
  subList: { marginTop: -12, paddingLeft: 15 },
}));

const Group = ({ title, children }: { title: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Heading level={3} as={P} bold black>
        {title}
      </Heading>
      {children}
    </View>
  );
};

/**
 * Items are nodes and not just strings, because one entry carries a link inside its sentence. A
 * single text still has to come as an array of one, as payRent and cleaning do.
 */
const ListContent = ({ title, items }: { title: string; items: ReactNode[] }) => (
  <Group title={title}>
    <IconList listItems={items} icon={{ type: 'dots' }} />
  </Group>
);

export default function WhatIsRedavavEvad() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Built as JSX because the sentence ends in a link. The explicit space is needed: JSX drops the
  // line break between the text and the link, and the words would run together.
  const trackRent = (
    <P small>
      {texts.trackRent.item}{' '}
      <LinkText small href="/help">
        {CTA.learnMore}
      </LinkText>
    </P>
  );
  return (
    <>
      <InfoHeader title={texts.topbarText} />
      <FormPage
        title={texts.pageTitle}
        text={texts.subTitle}
        hasBorderBottom={false}
        footer={<Button text={CTA.done} onPress={() => dispatch(goBack(1, SERVICES_PATH))} />}
      >
        <Sections>
          <Divider />
          <Section title={texts.renewalsTitle}>
            <P>{texts.renewalsText}</P>
            <ListContent title={texts.payRent.title} items={[texts.payRent.item]} />
            <ListContent title={texts.trackRent.title} items={[trackRent]} />
            <ListContent title={texts.cleaning.title} items={[texts.cleaning.item]} />
            <P>{texts.renewalsDescription}</P>
          </Section>
          <Divider />
          <Section title={texts.coveredTitle}>
            <P>{texts.coveredText}</P>
            <Group title={texts.coveredHoweverTitle}>
              <P small>{texts.coveredHoweverText}</P>
            </Group>
            <ListContent {...texts.qualifyingList} />
            <ListContent {...texts.notCoveredList} />
            <ListContent {...texts.coveredList} />
            <ListContent {...texts.restrictionsList} />
            <View style={styles.subList}>
              <IconList listItems={texts.restrictionsSubSecondList} icon={{ type: 'dots', empty: true }} />
            </View>
            <ListContent {...texts.furtherPointsList} />
            <HelpButton text={texts.linkText} />
          </Section>
        </Sections>
      </FormPage>
    </>
  );
}
