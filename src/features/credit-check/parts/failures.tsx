import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { addBankLearnMore } from '@/core/links';
import { openURL } from '@/core/navigation/openUrl';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { List } from '@/ui/lists/List';
import { failed as texts } from '../texts';
import { Offers } from './Offers';
import { ExperianLogo, ResultTitle } from './PageContainer';

const Question = ({ title, children }: { title: string; children: ReactNode }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AccordionSection allBordered boldText withPH={false} title={title} isOpen={isOpen} setIsOpen={setIsOpen}>
      {children}
    </AccordionSection>
  );
};

const Explanation = ({ title }: { title: string }) => (
  <>
    <ResultTitle>{title}</ResultTitle>
    <ExplanationBlock text={texts.note} mt={0} />
    <View>
      <Question title={texts.why}>
        <List small items={texts.reasons} />
      </Question>
      <Question title={texts.how}>
        <P small testID="credit-check-under-text">
          {texts.advice}
        </P>
      </Question>
    </View>
  </>
);

export const NotFound = () => (
  <>
    <Explanation title={texts.notFoundTitle} />
    <P small align="center" testID="credit-check-under-text">
      {texts.mistake}
    </P>
    <Offers section="DOVREL_GROW" />
    <ExperianLogo />
  </>
);

const narrow = { width: 160, alignSelf: 'center' } as const;

export const Limits = () => (
  <>
    <Explanation title={texts.limitsTitle} />
    <Offers section="DOVREL_GROW" />
    <P align="center">{texts.contact}</P>
    <Button
      type="secondary"
      height="medium"
      fontSize={16}
      text={texts.getHelp}
      style={narrow}
      onPress={() => openURL(addBankLearnMore)}
    />
  </>
);
