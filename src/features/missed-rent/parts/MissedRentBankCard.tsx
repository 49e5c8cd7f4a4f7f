/*
 * Draws a framed card with a logo, a title and one line below, which is either a date or a warning
 * about the bank's connection.
 */
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { CardWithImage } from '@/ui/lists/details';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { questions as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  card: {
    paddingHorizontal: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
}));

type Props = { name?: string; logo?: string; date?: string; status?: string };

/** A bank with its connection's status, or a transaction with its amount and date. */
export const MissedRentBankCard = ({ name, logo, date, status }: Props) => {
  const { error } = useTheme();
  // A missing or empty status is no warning, which lets transactions leave it out. 'ACTIVE' shows
  // the date too; any other status replaces the date with the warning and adds the icon.
  const needsAttention = Boolean(status) && status !== 'ACTIVE';
  return (
    <View style={useStyles().card}>
      <CardWithImage
        logo={logo}
        title={name}
        subTitle={needsAttention ? texts.bankNeedsAttention : date}
        hasBorderBottom={false}
      >
        {needsAttention && <FontIcon name="rt-error" size={20} color={error} />}
      </CardWithImage>
    </View>
  );
};
