import { useEffect } from 'react';
import { Image, View } from 'react-native';
import pensiveFace from '@/assets/pictures/not-found/pensive-face.png';
import { maskTokens } from '@/core/navigation/maskTokens';
import { useLocation } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { Heading } from '@/ui/Heading';
import { Button } from '../Button';
import { Page } from './Page';
import { P } from '../Text';
import { createStyles } from '../theme';

type Action = { text: string; onPress: () => unknown; testID?: string };

type Props = {
  title: string;
  description?: string;
  errorCode?: number;
  /** Logged when the page shows. */
  pageShownAnalyticsEvent?: string;
  primaryButton: Action;
  secondaryButton?: Action;
  testID?: string;
};

const useStyles = createStyles((theme) => ({
  container: { alignItems: 'center', marginVertical: 'auto', paddingHorizontal: 20, paddingVertical: 20 },
  picture: { width: 160, height: 160, marginBottom: 20 },
  title: { fontSize: 30, marginBottom: 20 },
  description: { color: theme.grey, marginBottom: 60 },
}));

/** A full-page error with actions. */
export const GenericError = (props: Props) => {
  const { title, description, errorCode = 0, pageShownAnalyticsEvent, primaryButton, secondaryButton, testID } = props;
  const styles = useStyles();
  const { pathname } = useLocation();

  useEffect(() => {
    if (!pageShownAnalyticsEvent) return;
    void Analytics.logEvent(pageShownAnalyticsEvent, { error_code: errorCode, page_url: maskTokens(pathname) });
  }, [errorCode, pageShownAnalyticsEvent, pathname]);

  return (
    <Page testID={testID} whiteBackground scrollable>
      <View style={styles.container}>
        <Image source={pensiveFace} resizeMode="contain" alt="" style={styles.picture} />
        <Heading level={1} align="center" bold style={styles.title}>
          {title}
        </Heading>
        {description ? (
          <P align="center" style={styles.description}>
            {description}
          </P>
        ) : null}
        <Button {...primaryButton} />
        {secondaryButton && <Button type="tertiary" {...secondaryButton} />}
      </View>
    </Page>
  );
};
