import type { ReactNode } from 'react';
import { View } from 'react-native';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { STORY_HEADER_HEIGHT } from '@/ui/carousel/CarouselStory';
import { Page } from '@/ui/page/Page';
import { useBottomBleed } from '@/ui/page/bottomInset';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  slide: { flex: 1, paddingTop: STORY_HEADER_HEIGHT + 8, backgroundColor: theme.cream },
  content: {
    flexGrow: 1,
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: constants.safeArea,
  },
  dark: { backgroundColor: theme.primaryDark },
  light: { color: theme.white },
  text: { marginBottom: 8 },
}));

type Props = { title: string; text: string; isDark?: boolean; children: ReactNode };

/** A page of the story. It scrolls only in a low window or with large text. */
export const StorySlide = ({ title, text, isDark, children }: Props) => {
  const styles = useStyles();
  const bleed = useBottomBleed(44);
  return (
    <View style={[styles.slide, isDark && styles.dark]}>
      <Page scrollable withPH={false}>
        <View style={[styles.content, isDark && styles.dark, bleed]}>
          <Heading level={2} bold style={isDark && styles.light}>
            {title}
          </Heading>
          <P style={[styles.text, isDark && styles.light]}>{text}</P>
          {children}
        </View>
      </Page>
    </View>
  );
};
