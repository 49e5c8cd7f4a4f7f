/*
 * Frames a payment page as a scrollable white page holding one column, with a bar that carries the
 * encryption note below it. The bar is a sibling of the page, not part of the column, so a
 * caller's children never include or displace it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { constants } from '@/core/theme';
import { EncryptionNote } from '@/ui/EncryptionNote';
import { BottomBar } from '@/ui/page/BottomBar';
import { Page } from '@/ui/page/Page';
import { createStyles, useTheme } from '@/ui/theme';

/**
 * The column fills a narrow screen and stops growing at 375. Its automatic vertical margins share
 * out any spare height, which centres short content.
 */
const useStyles = createStyles((theme) => ({
  column: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 375,
    marginVertical: 'auto',
    paddingVertical: 32,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 17,
    paddingHorizontal: constants.safeArea,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
    backgroundColor: theme.cream,
  },
  notice: { maxWidth: 270 },
}));

const PrivateEncryption = () => {
  const styles = useStyles();
  return (
    <BottomBar padding={17} style={styles.bar}>
      <EncryptionNote iconSize={28} iconColor={useTheme().success} style={styles.notice} />
    </BottomBar>
  );
};

/** The frame of the pages that follow the checkout. */
export const PaymentPage = ({ children }: { children: ReactNode }) => (
  <>
    <Page scrollable whiteBackground>
      <View style={useStyles().column}>{children}</View>
    </Page>
    <PrivateEncryption />
  </>
);
