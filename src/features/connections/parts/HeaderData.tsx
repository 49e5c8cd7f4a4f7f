/*
 * Draws a centred header from a picture or glyph, a company name, and a branch and an error if
 * given. `documentTitle` selects the page form, in which the name becomes a level 1 heading and
 * the top padding goes.
 */
import { Image, View } from 'react-native';
import connect from '@/assets/pictures/connect/icon-connect.png';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { ErrorText, P, PrimaryText, Subtitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

type Props = {
  companyName?: string;
  branchName?: string;
  /** A grey glyph in place of the picture. */
  withLogo?: boolean;
  /** For the title of a page, not a line in a dialog. */
  documentTitle?: string;
  /**
   * Undefined or an empty string leaves the line out. The ternaries ending in `null` keep an empty
   * string from landing directly in a `View`, where React Native accepts no bare text.
   */
  error?: string;
  companyNameTestID?: string;
  branchNameTestID?: string;
};

/**
 * `paddingTop` wins over `paddingVertical`, so on a page the block has 0 above and 20 below.
 */
const useStyles = createStyles(() => ({
  block: { alignItems: 'center', gap: 4, paddingVertical: 20 },
  onPage: { paddingTop: 0 },
  picture: { width: 78, height: 93 },
}));

/** An agency and its branch, centred under a picture. */
export const HeaderData = (props: Props) => {
  const { companyName, branchName, withLogo, documentTitle, error, companyNameTestID, branchNameTestID } = props;
  const styles = useStyles();
  const theme = useTheme();
  // Both forms of the name spread these props, so the test ID and text stay the same whichever is
  // drawn.
  const name = { align: 'center', testID: companyNameTestID, black: true, children: companyName } as const;
  return (
    <View style={[styles.block, documentTitle && styles.onPage]}>
      {withLogo ? (
        <FontIcon name="sharing-default" size={40} color={theme.grey} />
      ) : (
        <Image source={connect} alt="" style={styles.picture} />
      )}
      {documentTitle ? (
        <Heading level={1} documentTitle={documentTitle} as={Subtitle} bold {...name} />
      ) : (
        <PrimaryText {...name} />
      )}
      {branchName ? (
        <P small align="center" testID={branchNameTestID}>
          {branchName}
        </P>
      ) : null}
      {error ? <ErrorText testID="header-error-message">{error}</ErrorText> : null}
    </View>
  );
};
