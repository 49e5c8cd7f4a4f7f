import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { leavePage } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { Loadable, nothingToLoad } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';

/** Whether the edit was opened from the account settings rather than from the credit check. */
export const useIsAccountPage = () => useLocation().pathname.startsWith('/account/settings');

/** Returns to where the edit was opened. */
export const useLeave = () => {
  const dispatch = useAppDispatch();
  const list = useIsAccountPage() ? '/account/settings' : '/account-details/confirm';
  // A sign-in in between has put this page into the history twice.
  return () => dispatch(leavePage(list));
};

type Props = {
  title: string;
  notice?: string;
  /** What must be loaded before the form is offered. */
  page?: Omit<ComponentProps<typeof Loadable>, 'children'>;
  fields: ReactNode;
  button: ReactNode;
};

const spaced = { marginTop: 24 };

/** The frame of every edit: a title, the fields and one button. */
export const EditPage = ({ title, notice, page = nothingToLoad, fields, button }: Props) => (
  <StepPage
    whiteBackground
    header={{ onCloseBtnPress: useLeave(), withHelp: false, whiteHeader: true }}
    pageContent={{ title }}
    message={{ text: notice }}
    pageFooter={!page.isLoading && !page.error && button}
  >
    <Loadable {...page}>
      <View style={spaced}>{fields}</View>
    </Loadable>
  </StepPage>
);
