import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { TouchableProps } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { asCategory, BUDGET_CATEGORIES_ICONS, CHART_COLORS } from '../constants';

const useStyles = createStyles((theme) => ({
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  link: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6, minHeight: 44 },
  linkText: { flexShrink: 1, color: theme.primaryText, textDecorationLine: 'underline' },
  header: {
    alignItems: 'flex-end',
    paddingTop: constants.statusbarHeight + 8,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.white,
  },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  picture: { width: 200, height: 150 },
}));

const darkColors = new Set(['primaryDark', 'primaryDarkLight']);

/** A category's glyph on its colour in the donut, so that the rows are the chart's legend. */
export const CategoryIcon = ({ category }: { category: string }) => {
  const theme = useTheme();
  const known = asCategory(category);
  const color = known === 'INCOME' ? 'lightSteel' : CHART_COLORS[known];
  return (
    <View style={[useStyles().disc, { backgroundColor: theme[color] }]}>
      <FontIcon
        name={BUDGET_CATEGORIES_ICONS[known]}
        color={darkColors.has(color) ? theme.white : theme.primaryHeader}
      />
    </View>
  );
};

type LinkProps = Omit<TouchableProps, 'children'> & { icon?: IconName; numberOfLines?: number };

export const IconLink = ({ icon, numberOfLines, style, ...props }: LinkProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Touchable {...props} style={[styles.link, style]}>
      {icon && <FontIcon name={icon} size={18} color={theme.primaryText} />}
      <P small numberOfLines={numberOfLines} style={styles.linkText}>
        {props.label}
      </P>
    </Touchable>
  );
};

export const HeaderCancel = ({ onClosePress }: { onClosePress: () => unknown }) => (
  <View style={useStyles().header}>
    <IconLink label={CTA.cancel} onPress={onClosePress} />
  </View>
);

export const EmptyView = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Image source={picture} alt="" style={styles.picture} />
      <P align="center">{text}</P>
    </View>
  );
};
