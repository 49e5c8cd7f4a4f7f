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
  /** Titles the document in place of text from the renter's data, which would outlive a sign-out in the browser's history. */
  documentTitle?: string;
};

/** A heading in any text style. In the browser the page's first heading of level 1 is also the document's title. */
export const Heading = <StyleProps extends TextProps = AlignedTextProps>({
  level,
  as,
  documentTitle,
  ...props
}: Props<StyleProps>) => {
  const Text = (as ?? Title) as ComponentType<TextProps & { dataSet: object }>;
  useDocumentTitle();
  return <Text {...props} dataSet={{ title: documentTitle }} role="heading" aria-level={level} />;
};
