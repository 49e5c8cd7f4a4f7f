// Adds the slices that the samples read.
import '../signedIn';
import { ScrollView, View } from 'react-native';
import { makeQuery, useQuery } from '@/core/navigation/query';
import { Heading } from '@/ui/Heading';
import { Touchable } from '@/ui/Touchable';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import type { Section } from './section';
import { sections } from './sections';

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.white },
  content: { padding: 20, gap: 24 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: theme.primaryVeryLight,
  },
  chosen: { backgroundColor: theme.primaryText },
  chosenText: { color: theme.white },
  sample: { gap: 8 },
  // Dashed, so that the frame isn't mistaken for part of the sample.
  box: { borderWidth: 1, borderStyle: 'dashed', borderColor: theme.greyMedium },
  screen: { height: 600 },
}));

type LinkProps = { text: string; isChosen?: boolean; section: string; sample?: string };

const Link = ({ text, isChosen, section, sample }: LinkProps) => {
  const styles = useStyles();
  return (
    <Touchable
      label={text}
      href={`/development${makeQuery({ section, sample })}`}
      style={[styles.link, isChosen && styles.chosen]}
    >
      <P small style={isChosen && styles.chosenText}>
        {text}
      </P>
    </Touchable>
  );
};

const toSample = (sample: Section['samples'][string]) =>
  typeof sample === 'object' && 'component' in sample ? sample : { component: sample, isPage: false };

const Samples = ({ name, section }: { name: string; section: Section }) => {
  const styles = useStyles();
  return Object.entries(section.samples).map(([title, sample]) => {
    const { component: Sample, isPage } = toSample(sample);
    return (
      <View key={title} style={styles.sample}>
        <View style={styles.links}>
          <Link text={title} section={name} sample={title} />
        </View>
        <View style={[styles.box, isPage && styles.screen]}>
          <Sample />
        </View>
      </View>
    );
  });
};

/** The component gallery. A single sample fills the screen. Not in production builds. */
export default function DevelopmentPage() {
  const styles = useStyles();
  const { section: chosen, sample } = useQuery();
  const name = chosen ?? Object.keys(sections)[0];
  const section = sections[name];
  const alone = sample && section?.samples[sample];
  if (alone) {
    const { component: Sample } = toSample(alone);
    return <Sample />;
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Heading level={1} bold>
        {section?.title ?? 'No such section'}
      </Heading>
      <View style={styles.links}>
        {Object.entries(sections).map(([key, { title }]) => (
          <Link key={key} text={title} section={key} isChosen={key === name} />
        ))}
      </View>
      {section && <Samples name={name} section={section} />}
    </ScrollView>
  );
}
