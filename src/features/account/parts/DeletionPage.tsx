import { View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { StepPage } from '@/ui/page/StepPage';
import type { StepPageProps } from '@/ui/page/StepPage';

type Props = Omit<StepPageProps, 'header' | 'pageFooter'> & {
  /** Where the header's back button and the button under the main one both lead. */
  backPath: string;
  backText?: string;
  leaveText: string;
  button: ButtonProps;
};

const column = { flex: 1 };

/** The frame of the account deletion's pages. */
export const DeletionPage = ({ backPath, backText, leaveText, button, ...page }: Props) => {
  const dispatch = useAppDispatch();
  const leave = () => dispatch(backTo(backPath));
  return (
    <StepPage
      {...page}
      header={{ onLeftBtnPress: leave, leftBtnText: backText, withHelp: false }}
      pageFooter={
        <View style={column}>
          <Button {...button} />
          <Button
            testID="go-to-account-settings-btn"
            type="tertiary"
            height="medium"
            text={leaveText}
            onPress={leave}
          />
        </View>
      }
    />
  );
};
