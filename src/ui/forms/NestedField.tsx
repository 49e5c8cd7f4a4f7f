/*
 * Shows a titled row whose press depends on its value: with `data` it opens the chosen item,
 * without it the chooser. The same test on `data` picks the text colour and decides whether the
 * edit icon appears. The value itself is kept by the caller, and the row only displays it.
 */
import { View } from 'react-native';
import { useIsFormLocked } from '@/core/forms/Form';
import { FontIcon } from '@/ui/FontIcon';
import { Loader } from '@/ui/loading/Loader';
import { Message } from '@/ui/Message';
import { P, PrimaryText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { lockedStyle } from './FieldFrame';

type Props = {
  title: string;
  placeholder: string;
  /** The chosen value, as text. */
  data?: string;
  error?: string;
  isRequired?: boolean;
  /**
   * Replaces the value and icon with a loader. The title, the error and the press action stay as
   * they are.
   */
  isLoading?: boolean;
  /** Opens the chooser. */
  onPress: () => unknown;
  /** Opens the chosen item. */
  onEdit: () => unknown;
};

const useStyles = createStyles((theme) => ({
  title: { color: theme.black, marginBottom: 4 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    borderBottomWidth: 2,
    borderBottomColor: theme.fieldLine,
  },
  placeholder: { color: theme.greyLight },
}));

/** A row that shows a value chosen on another screen, and opens it. */
export const NestedField = (props: Props) => {
  // An empty `data` counts as no value, just like a missing one, so the placeholder is shown and a
  // press calls `onPress`.
  const { title, placeholder, data = '', error = '', isRequired, isLoading, onPress, onEdit } = props;
  const styles = useStyles();
  const theme = useTheme();
  // While the enclosing form is locked, the row is marked busy and takes the locked style.
  const isLocked = useIsFormLocked();
  return (
    <Touchable
      label={`${title} ${data || placeholder}`}
      onPress={data ? onEdit : onPress}
      isBusy={isLocked}
      style={isLocked && lockedStyle}
    >
      <PrimaryText style={styles.title}>{`${title}${isRequired ? ' *' : ''}`}</PrimaryText>
      <View style={styles.line}>
        {isLoading ? (
          <Loader size={30} />
        ) : (
          <>
            <P black={Boolean(data)} style={!data && styles.placeholder}>
              {data || placeholder}
            </P>
            {data ? <FontIcon name="edit" size={20} color={theme.primary} /> : null}
          </>
        )}
      </View>
      <Message type="error" text={error} />
    </Touchable>
  );
};
