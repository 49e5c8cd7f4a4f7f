import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { requestGuarantor } from '@/state/shared/statuses/actions';
import { getActiveRequirements } from '@/state/shared/statuses/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { P, PrimaryText, TextDivider } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { createStyles, useTheme } from '@/ui/theme';
import { requirementsRequest as texts } from '../texts';

const useStyles = createStyles(() => ({
  agency: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  text: { marginTop: 20 },
}));

type Requirement = NonNullable<ReturnType<typeof getActiveRequirements>>;

const Content = ({ companyName, branchName, agentName }: Requirement) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <View style={styles.agency}>
        <FontIcon name="sharing-default" size={40} color={theme.primary} />
        <PrimaryText align="center" black>
          {companyName}
        </PrimaryText>
        {branchName ? <P align="center">{branchName}</P> : null}
      </View>
      <TextDivider />
      <P style={styles.text}>{[agentName, texts.from, companyName, texts.text].filter(Boolean).join(' ')}</P>
    </>
  );
};

/** Shows an agent's extra requirements. Closing it in any way marks the request as seen. */
export const RequirementsRequestDialog = () => {
  const dispatch = useAppDispatch();
  const requirement = useAppSelector((state) => getActiveRequirements(state.statuses.passport));
  const isDialogLoading = useAppSelector((state) => state.statuses.isDialogLoading);

  const dismiss = () => requirement && dispatch(requestGuarantor(requirement.id));
  const view = () => {
    void dismiss();
    if (requirement) dispatch(push(path('/connections/:id/details', { id: requirement.connection.id })));
  };
  return (
    <CentrallyLocatedDialog
      isVisible={requirement !== null}
      isQueued
      title={texts.title}
      onClosePress={() => void dismiss()}
      isLoading={isDialogLoading}
      content={requirement && <Content {...requirement} />}
      primaryBtnText={texts.primaryBtnText}
      primaryBtnTestID="view-requirements-button"
      onPrimaryBtnPress={view}
      secondaryBtnText={texts.secondaryBtnText}
      onSecondaryBtnPress={dismiss}
    />
  );
};
