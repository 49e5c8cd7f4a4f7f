import type { ReactNode } from 'react';
import { View } from 'react-native';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { Button, LightButton } from '@/ui/Button';
import { TextDivider } from '@/ui/Text';
import { ModalHeadContent } from '@/ui/headers/ModalHeader';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { CentredCard } from './CentredCard';
import { Dialog } from './Dialog';
import type { DialogProps } from './Dialog';

/** A dialog needs a title or an accessible name. */
type Named = { title: string; label?: string } | { title?: undefined; label: string };

type Props = Omit<DialogProps, 'children' | 'label' | 'withCustomContainer'> &
  Named & {
    onClosePress: () => void;
    /** Font size of the title. */
    titleFS?: number;
    noHeaderBorder?: boolean;
    /** Replaces the default header; `null` for none. */
    withCustomHeader?: ReactNode;
    /** Rendered first in the card, above a divider. */
    subHeaderContent?: ReactNode;
    content?: ReactNode;
    primaryBtnText?: string;
    onPrimaryBtnPress?: () => unknown;
    primaryBtnTestID?: string;
    secondaryBtnText?: string;
    onSecondaryBtnPress?: () => unknown;
    secondaryBtnTestID?: string;
    /** Replaces both buttons. */
    customBtn?: ReactNode;
    /** Rendered last in the card. */
    footer?: ReactNode;
    /** Shows a loader instead of the card. */
    isLoading?: boolean;
  };

const useStyles = createStyles(() => ({
  content: { paddingHorizontal: constants.safeArea },
  buttons: { paddingTop: 8, paddingHorizontal: constants.safeArea, paddingBottom: constants.safeArea },
  primary: { marginTop: 16 },
  secondary: { marginTop: 12 },
}));

const nothing = () => {};

const Buttons = (props: Props) => {
  const { primaryBtnText = '', onPrimaryBtnPress = nothing, primaryBtnTestID } = props;
  const { secondaryBtnText = '', onSecondaryBtnPress = nothing, secondaryBtnTestID } = props;
  const styles = useStyles();
  return (
    <>
      <Button
        fontSize={14}
        height="medium"
        text={primaryBtnText}
        onPress={onPrimaryBtnPress}
        testID={primaryBtnTestID}
        style={styles.primary}
      />
      <LightButton
        nounderline={false}
        text={secondaryBtnText}
        onPress={onSecondaryBtnPress}
        testID={secondaryBtnTestID}
        style={styles.secondary}
      />
    </>
  );
};

const Card = (props: Props) => {
  const { title, titleFS, onClosePress, noHeaderBorder, withCustomHeader, subHeaderContent, content } = props;
  const { customBtn, footer } = props;
  const styles = useStyles();
  const { isLow, hasLargeText } = useWindowFit();
  const isFixed = !footer && !isLow && !hasLargeText;
  const buttons = <View style={styles.buttons}>{customBtn ?? <Buttons {...props} />}</View>;
  return (
    <CentredCard
      isLoading={props.isLoading}
      footer={isFixed && buttons}
      header={
        withCustomHeader === undefined ? (
          <ModalHeadContent title={title} titleFS={titleFS} onClosePress={onClosePress} noBorder={noHeaderBorder} />
        ) : (
          withCustomHeader
        )
      }
    >
      <View style={styles.content}>
        {subHeaderContent ? (
          <>
            {subHeaderContent}
            <TextDivider />
          </>
        ) : null}
        {content}
      </View>
      {!isFixed && buttons}
      {footer}
    </CentredCard>
  );
};

/** A centred white card. Escape acts as the close button; the hardware back button is left to the caller. */
export const CentrallyLocatedDialog = (props: Props) => {
  const { title, label = title ?? '', onClosePress, onRequestClose = isWeb ? onClosePress : undefined } = props;
  return (
    <Dialog {...props} label={label} onRequestClose={onRequestClose} withCustomContainer>
      <Card {...props} />
    </Dialog>
  );
};
