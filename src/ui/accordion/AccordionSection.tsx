import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { constants } from '@/core/theme';
import { useTheme } from '@/ui/theme';
import { DefaultHeader } from './DefaultHeader';
import type { DefaultHeaderProps } from './DefaultHeader';
import { Unfolding } from './Unfolding';

type Props = Partial<DefaultHeaderProps> & {
  isOpen: boolean;
  /** The open state is controlled by the caller. */
  setIsOpen: (isOpen: boolean) => void;
  onExpand?: (isOpen: boolean) => void;
  /** Replaces the default header. */
  header?: ReactNode;
  /** Adds the standard vertical padding to the body. */
  withPV?: boolean;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  inset: { paddingHorizontal: constants.safeArea },
  spaced: { paddingVertical: 10 },
  line: { borderBottomWidth: 1 },
});

/** A collapsible section with a header. */
export const AccordionSection = (props: Props) => {
  const { isOpen, setIsOpen, onExpand, header, withPV = true, children, title = '', ...look } = props;
  const { isLoading = false, allBordered, borderColor = 'lightSteel049', withPH = true } = look;
  const theme = useTheme();
  // Starts closed, and doesn't change while loading.
  const [isUnfolded, setUnfolded] = useState(false);
  useEffect(() => {
    if (!isLoading) setUnfolded(isOpen);
  }, [isOpen, isLoading]);

  const toggle = () => {
    if (isLoading) return;
    setIsOpen(!isOpen);
    onExpand?.(!isOpen);
  };
  return (
    <View>
      <Pressable role="button" aria-expanded={isOpen} aria-busy={isLoading} onPress={toggle}>
        {header ?? <DefaultHeader {...look} title={title} isOpen={isOpen} />}
      </Pressable>
      <Unfolding
        isOpen={isUnfolded}
        style={isOpen && allBordered && [styles.line, { borderBottomColor: theme[borderColor] }]}
      >
        <View style={[withPH && styles.inset, withPV && styles.spaced]}>{children}</View>
      </Unfolding>
    </View>
  );
};
