import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { LCStatusWrapper, LCTitle, LeasecardHeaderWrapper } from '@/ui/accordion/parts';
import { createStyles, useTheme } from '@/ui/theme';

type Props = { title: string; status?: ReactNode; isOpen: boolean };

const useStyles = createStyles((theme) => ({
  row: { paddingHorizontal: theme.constants.safeArea },
  // As tall as a status, so that all headers match.
  noStatus: { height: 28 },
  // Aligned with the rows' arrows.
  arrow: { position: 'absolute', right: 12 },
}));

/** The header of a collapsible part of the Leasecard. */
export const LeasecardHeader = ({ title, status, isOpen }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <LeasecardHeaderWrapper style={styles.row}>
      <LCStatusWrapper>
        <Heading level={2} as={LCTitle} bold>
          {title}
        </Heading>
        {status ?? <View style={styles.noStatus} />}
      </LCStatusWrapper>
      <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={theme.textColor} style={styles.arrow} />
    </LeasecardHeaderWrapper>
  );
};
