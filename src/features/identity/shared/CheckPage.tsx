import { backTo, goBack, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { StepPage } from '@/ui/page/StepPage';
import type { StepPageProps } from '@/ui/page/StepPage';
import { leasecard } from '../texts';

type CheckPageProps = Omit<StepPageProps, 'header' | 'pageContent'> & {
  title: string;
  /** The path that the info icon opens. */
  walkthrough?: string;
  /** Makes the back button go one step back. Without it, it leads to the Leasecard. */
  backText?: string;
};

/** The white page of the identity and right-to-rent checks. */
export const CheckPage = ({ title, walkthrough, backText, ...page }: CheckPageProps) => {
  const dispatch = useAppDispatch();
  return (
    <StepPage
      {...page}
      whiteBackground
      header={{
        whiteHeader: true,
        withHelp: false,
        leftBtnText: backText ?? leasecard,
        onLeftBtnPress: () => dispatch(backText ? goBack(1, LEASECARD_TAB) : backTo(LEASECARD_TAB)),
      }}
      pageContent={{
        title,
        onIconPress: walkthrough ? () => dispatch(push(walkthrough, { isRedirect: true })) : undefined,
      }}
    />
  );
};
