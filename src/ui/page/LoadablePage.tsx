import type { ComponentProps } from 'react';
import { StepHeader } from '../headers/StepHeader';
import type { StepHeaderProps } from '../headers/StepHeader';
import { Loadable } from '../loading/Loadable';
import { Page } from './Page';

type Props = Omit<ComponentProps<typeof Loadable>, 'isKnown'> & { header: StepHeaderProps };

/** `Loadable` for a page whose title is data too. The header stays, so that a failed load has a way out. */
export const LoadablePage = ({ header, children, ...load }: Props) =>
  load.isLoading || load.error ? (
    <>
      <StepHeader {...header} />
      <Page scrollable whiteBackground={header.whiteHeader}>
        <Loadable {...load}>{null}</Loadable>
      </Page>
    </>
  ) : (
    children
  );
