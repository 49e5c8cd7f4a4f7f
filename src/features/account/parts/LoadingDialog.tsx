import { Image, StyleSheet, View } from 'react-native';
import footer from '@/assets/pictures/delete-user/delete-footer.png';
import header from '@/assets/pictures/delete-user/delete-header.png';
import { Heading } from '@/ui/Heading';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { deleteConfirm as texts } from '../texts';

const styles = StyleSheet.create({
  // The pictures give way to the text in a low window.
  picture: { flexShrink: 1, width: '100%', height: 220, minHeight: 0 },
  middle: { flexGrow: 1, alignItems: 'center', alignSelf: 'center', justifyContent: 'center', gap: 16, width: 290 },
  title: { fontSize: 35, lineHeight: 47 },
});

/** Covers the wait for the deletion. */
export const LoadingDialog = () => (
  <Page withPH={false}>
    <Image source={header} alt="" resizeMode="cover" style={styles.picture} />
    <View style={styles.middle}>
      <Loader />
      <Heading level={1} bold align="center" style={styles.title}>
        {texts.processing}
      </Heading>
    </View>
    <Image source={footer} alt="" resizeMode="cover" style={styles.picture} />
  </Page>
);
