import { View } from 'react-native';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { Details, Message, Title, Wrapper } from '@/ui/forms/rows/SourceItem';
import type { Source } from '@/ui/forms/rows/SourceItem';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

type RowProps = Source & { message?: string; buttonText?: string };

const useStyles = createStyles((theme) => ({
  row: { paddingLeft: 15, paddingRight: 10, marginLeft: 0, marginRight: 0 },
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginRight: 5,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: theme.primary,
  },
  pillText: { color: theme.white },
}));

/** A row of a `SourceCard`: a reference with its status, or a job to choose. */
export const EmploymentReferenceSource = ({ title, description, message, status, buttonText, onPress }: RowProps) => {
  const styles = useStyles();
  return (
    <CustomItem
      onPress={onPress}
      status={status}
      withArrowIcon={!buttonText}
      contentPadding={11}
      testID="employer-reference-item"
      statusIconTestID="employer-reference-status"
      style={styles.row}
    >
      <Wrapper testID="employer-reference-header">
        <Title testID="employer-reference-title">{title}</Title>
        {description ? <Details testID="employer-reference-description">{description}</Details> : null}
        {message ? (
          <Message type={status} testID="employer-reference-status-message">
            {message}
          </Message>
        ) : null}
      </Wrapper>
      {buttonText ? (
        <View style={styles.pill}>
          <P small style={styles.pillText}>
            {buttonText}
          </P>
        </View>
      ) : null}
    </CustomItem>
  );
};
