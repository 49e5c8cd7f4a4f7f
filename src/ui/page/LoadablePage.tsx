import type { ComponentProps, ReactNode } from 'react';
import { StepHeader } from '../headers/StepHeader';
import type { StepHeaderProps } from '../headers/StepHeader';
import { Loadable } from '../loading/Loadable';
import { Page } from './Page';

type Props = Omit<ComponentProps<typeof Loadable>, 'isKnown' | 'waiting'> & {
  header?: StepHeaderProps;
  /** Replaces the step header. */
  customHeader?: ReactNode;
  whiteBackground?: boolean;
};

/**
 * `Loadable` for a whole page. Its header stays, so that a failed load has a way out. The children bring their own, since
 * their title is often data too.
 */
export const LoadablePage = ({ header, customHeader, whiteBackground, children, ...load }: Props) => {
  if (!load.isLoading && !load.error) return children;
  return (
    <>
      {customHeader ?? <StepHeader {...header} />}
      <Page scrollable whiteBackground={whiteBackground ?? header?.whiteHeader}>
        <Loadable {...load}>{null}</Loadable>
      </Page>
    </>
  );
};
