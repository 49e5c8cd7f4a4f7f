import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { Title } from './Text';
import type { AlignedTextProps } from './Text';
import { useDocumentTitle } from './documentTitle';

type Props<StyleProps> = Omit<StyleProps, 'role' | 'aria-level'> & {
  /** 1 for the title of a page, 2 for its sections and cards and for the title of a dialog, 3 below those. */
  level: 1 | 2 | 3;
  /** The text style, whose props the heading takes. `Title` by default. */
  as?: ComponentType<StyleProps>;
};

/** A heading in any text style. In the browser the page's first heading of level 1 is also the document's title. */
export const Heading = <StyleProps extends TextProps = AlignedTextProps>({
  level,
  as,
  ...props
}: Props<StyleProps>) => {
  const Text = (as ?? Title) as ComponentType<TextProps>;
  useDocumentTitle();
  return <Text {...props} role="heading" aria-level={level} />;
};
