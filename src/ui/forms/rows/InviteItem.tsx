import { View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { PrimaryText, StyledText } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { UserCircle } from '@/ui/UserCircle';
import { createStyles, useTheme } from '@/ui/theme';
import { ArrowIcon, Container, ItemSubtitle, StatusIcon, TextWrapper } from './ItemWrapper';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', minHeight: 103, backgroundColor: theme.white },
  person: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, alignItems: 'center', padding: 20 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: theme.primary,
  },
  add: { alignSelf: 'center', marginRight: 20 },
  description: { marginTop: 2, color: theme.textColor, fontSize: 13, lineHeight: 16 },
}));

type Props = {
  firstName?: string;
  lastName?: string;
  description?: string;
  subTitle?: string;
  /** In lower case. */
  status: string;
  onPress: () => unknown;
  /** Shows an add button instead of the status. */
  withAddButton?: boolean;
  onPressAddButton?: () => unknown;
  isAdding?: boolean;
  image?: ImageSourcePropType;
  imageWidth?: number;
  imageHeight?: number;
};

/** A person who is invited or connected. */
export const InviteItem = (props: Props) => {
  const { firstName = '', lastName = '', description, subTitle, status, onPress } = props;
  const { withAddButton, onPressAddButton, isAdding, image, imageWidth, imageHeight } = props;
  const styles = useStyles();
  const theme = useTheme();
  const name = [firstName, lastName].filter(Boolean).join(' ') || '...';
  return (
    <View style={styles.row}>
      <Container onPress={onPress} style={styles.person}>
        {image || (firstName && lastName) ? (
          <UserCircle dark size={50} {...{ firstName, lastName, image, imageWidth, imageHeight }} />
        ) : (
          <View style={styles.circle}>
            <FontIcon name="email_fill" size={27} color={theme.white} />
          </View>
        )}
        <TextWrapper ml={15}>
          <PrimaryText black>{name}</PrimaryText>
          {description ? <StyledText style={styles.description}>{description}</StyledText> : null}
          <ItemSubtitle progress={status.toUpperCase()}>{subTitle}</ItemSubtitle>
        </TextWrapper>
        {!withAddButton && (
          <>
            <StatusIcon status={status} />
            <ArrowIcon />
          </>
        )}
      </Container>
      {withAddButton && (
        <TouchableIcon
          label={`${CTA.add} ${name}`}
          icon="plus"
          iconColor={theme.white}
          onPress={onPressAddButton}
          isLoading={isAdding}
          style={[styles.circle, styles.add]}
        />
      )}
    </View>
  );
};
