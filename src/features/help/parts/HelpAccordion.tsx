import { useState } from 'react';
import { P } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { createStyles } from '@/ui/theme';

type Props = { title: string; text: string; withBorderBottom: boolean };

const useStyles = createStyles((theme) => ({ answer: { paddingBottom: 16, color: theme.slateGray } }));

/** A question that opens to its answer. */
export const HelpAccordion = ({ title, text, withBorderBottom }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AccordionSection
      {...{ title, isOpen, setIsOpen }}
      boldText
      allBordered
      borderColor="greyMedium"
      withBorderBottom={withBorderBottom && !isOpen}
      withPH={false}
      withPV={false}
      mb={0}
    >
      <P small style={useStyles().answer}>
        {text}
      </P>
    </AccordionSection>
  );
};
