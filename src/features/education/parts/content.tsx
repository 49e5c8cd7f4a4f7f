import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { LinkText, P } from '@/ui/Text';
import { BlueTextWrapper } from '@/ui/carousel/slideBoxes';
import { BlueText, StopWatchIcon } from '@/ui/carousel/slideTexts';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { createStyles } from '@/ui/theme';

/** The content that pages and slides share. Their containers space it with `gap`. */

const useStyles = createStyles(() => ({
  time: { flexShrink: 1 },
  topic: { gap: 4, marginTop: 8 },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
}));

/** How long a section takes. */
export const TimeNote = ({ children }: { children: ReactNode }) => (
  <BlueTextWrapper style={useStyles().time}>
    <StopWatchIcon />
    <BlueText>{children}</BlueText>
  </BlueTextWrapper>
);

export const Note = ({ text }: { text: string }) => <ExplanationBlock text={text} mt={4} mb={4} />;

/** A link to a help centre article, on a line of its own. */
export const ArticleLink = ({ href, children }: { href: string; children: string }) => (
  <LinkText small href={href} style={useStyles().link}>
    {children}
  </LinkText>
);

type SubsectionProps = {
  title: string;
  /** Follows the title in a lighter weight. */
  notation?: string;
  text?: string;
  /** 2 on a slide, 3 inside a section of a page. */
  level?: 2 | 3;
  children?: ReactNode;
};

export const Subsection = ({ title, notation, text, level = 2, children }: SubsectionProps) => {
  const styles = useStyles();
  return (
    <View style={styles.topic}>
      <Heading level={level} as={P} bold black>
        {title}
        {notation ? <P>{` ${notation}`}</P> : null}
      </Heading>
      {text ? <P small>{text}</P> : null}
      {children}
    </View>
  );
};
