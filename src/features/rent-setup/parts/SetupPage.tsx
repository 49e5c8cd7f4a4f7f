import type { ComponentProps } from 'react';
import type { useLoad } from '@/core/api/useLoad';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import type { FlowFrameProps } from '@/ui/page/FlowPage';

export type Load = ReturnType<typeof useLoad>;
export type Frame = Omit<FlowFrameProps, 'title'>;

/** A step whose content has to load. Until it has, there is neither a button nor a picture. */
export const SetupPage = ({ load, children, ...page }: ComponentProps<typeof FlowPage> & { load: Load }) => (
  <FlowPage {...page} {...((load.isLoading || Boolean(load.error)) && { footer: null, picture: undefined })}>
    <Loadable {...load}>{children}</Loadable>
  </FlowPage>
);
