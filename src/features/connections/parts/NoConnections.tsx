/*
 * Fills the list screen when there are no agents, with a short explanation, an invite button and a
 * band below. `InviteButton` is exported for use outside this empty state too; it navigates by
 * dispatching a push to the create route.
 */
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { ConnectBand } from '@/ui/connections/ConnectBand';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { list as texts } from '../screenTexts';

/**
 * `paddingTop` overrides `padding` on its side: 32 on top, `constants.safeArea` on the other
 * three.
 */
const useStyles = createStyles(() => ({ block: { gap: 16, padding: constants.safeArea, paddingTop: 32 } }));

/**
 * The default is the quieter tertiary look; the empty page passes `isMain` to make it the primary
 * action.
 */
export const InviteButton = ({ isMain = false }: { isMain?: boolean }) => {
  const dispatch = useAppDispatch();
  return (
    <Button
      type={isMain ? 'primary' : 'tertiary'}
      nounderline
      icon="add-circle-outline"
      text={texts.invite}
      testID="invite-button"
      onPress={() => dispatch(push('/connections/create'))}
    />
  );
};

export const NoConnections = () => (
  <Page scrollable whiteBackground withPH={false}>
    <View style={useStyles().block}>
      <Heading level={2} as={PrimaryTitle}>
        {texts.ifEmpty.header}
      </Heading>
      <P>{texts.ifEmpty.subHeader}</P>
      <InviteButton isMain />
    </View>
    <ConnectBand />
  </Page>
);
