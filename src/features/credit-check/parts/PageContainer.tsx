import type { ReactNode } from 'react';
import { Image, StatusBar, View } from 'react-native';
import successPicture from '@/assets/pictures/credit_check/credit-check-success.png';
import errorPicture from '@/assets/pictures/credit_check/credit_check_error.png';
import logo from '@/assets/pictures/experian/large/large.png';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Subtitle } from '@/ui/Text';
import { HeaderWithImage } from '@/ui/headers/HeaderWithImage';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles(() => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: constants.safeArea, paddingVertical: 24 },
  buttons: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
  heading: { alignItems: 'center', gap: 8 },
  logo: { width: 100, height: 24, alignSelf: 'center', marginTop: 'auto' },
  smallLogo: { width: 75, height: 18 },
  corner: { position: 'absolute', top: constants.statusbarHeight + 22, left: constants.safeArea },
}));

/** The agency's name: large at the foot of a page, or small. */
export const ExperianLogo = ({ isSmall }: { isSmall?: boolean }) => {
  const styles = useStyles();
  return <Image source={logo} alt="Experian" style={isSmall ? styles.smallLogo : styles.logo} />;
};

export const ResultTitle = ({ withWarning, children }: { withWarning?: boolean; children: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.heading}>
      {withWarning && <FontIcon name="rt-error" size={36} color={theme.warning} />}
      <Heading level={1} as={Subtitle} bold align="center">
        {children}
      </Heading>
    </View>
  );
};

type Props = {
  primaryButtonConfig: ButtonProps;
  secondaryButtonConfig?: ButtonProps;
  withSuccessImage?: boolean;
  children: ReactNode;
};

/** The frame of the result pages: a picture, the content, and one or two buttons. */
export const PageContainer = ({ primaryButtonConfig, secondaryButtonConfig, withSuccessImage, children }: Props) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  return (
    <View style={styles.fill}>
      <StatusBar barStyle="dark-content" />
      <Page scrollable whiteBackground withPH={false}>
        <HeaderWithImage
          source={withSuccessImage ? successPicture : errorPicture}
          height={200}
          onPress={() => dispatch(backTo(LEASECARD_TAB))}
        />
        {withSuccessImage && (
          <View style={styles.corner}>
            <ExperianLogo isSmall />
          </View>
        )}
        <View style={styles.content}>{children}</View>
      </Page>
      <PageFooter style={styles.buttons}>
        <Button {...primaryButtonConfig} />
        {secondaryButtonConfig && <Button type="tertiary" height="small" fontSize={16} {...secondaryButtonConfig} />}
      </PageFooter>
    </View>
  );
};
