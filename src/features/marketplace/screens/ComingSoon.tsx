import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import badge from '@/assets/pictures/coming_soon/coming_soon.png';
import charityIcon from '@/assets/pictures/services/charity.png';
import communityIcon from '@/assets/pictures/services/community.png';
import { goBack } from '@/core/navigation/actions';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Page } from '@/ui/page/Page';
import { cardFrame, createStyles } from '@/ui/theme';
import { charity, comingSoon, community } from '../texts';

const useStyles = createStyles((theme) => ({
  card: {
    alignSelf: 'center',
    gap: 20,
    width: '100%',
    maxWidth: 335,
    marginVertical: 20,
    padding: 20,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  badge: { position: 'absolute', top: -4, right: -4, width: 117, height: 117 },
  icon: { alignSelf: 'center', width: 84, height: 84, marginTop: 20 },
}));

const SingleService = ({ texts, icon }: { texts: typeof charity; icon: ImageSourcePropType }) => {
  const styles = useStyles();
  return (
    <>
      <ConnectedDialogHeader title={texts.pageTitle} options={{ goBack: () => goBack(1, '/home/services') }} />
      <Page scrollable>
        <View style={styles.card}>
          <Image source={badge} alt={comingSoon} aria-label={comingSoon} style={styles.badge} />
          <Image source={icon} alt="" style={styles.icon} />
          <Heading level={2} align="center" bold>
            {texts.cardTitle}
          </Heading>
          <Divider />
          <P>{texts.content.paragraph1}</P>
          <P>{texts.content.paragraph2}</P>
        </View>
      </Page>
    </>
  );
};

export const Charity = () => <SingleService texts={charity} icon={charityIcon} />;
export const Community = () => <SingleService texts={community} icon={communityIcon} />;
