import { useState } from 'react';
import type { ComponentProps, ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { CloseIcon } from '@/ui/TouchableIcon';
import { Loadable } from '@/ui/loading/Loadable';
import { FormFooter } from '@/ui/page/FormFooter';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { DisconnectDialog } from './DisconnectDialog';
import type { Disconnection } from './DisconnectDialog';

const useStyles = createStyles((theme) => ({
  bar: { alignItems: 'flex-end', paddingTop: constants.statusbarHeight, backgroundColor: theme.white },
  header: {
    marginHorizontal: -constants.safeArea,
    paddingHorizontal: constants.safeArea,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.white,
  },
  body: { gap: 20, paddingTop: 24 },
}));

type PageProps = ComponentProps<typeof Loadable> & { onClose: () => unknown };

/** The frame of an agent's, guarantor's or partner's page. The close button stays when the load fails. */
export const ConnectionPage = ({ onClose, ...load }: PageProps) => (
  <>
    <View style={useStyles().bar}>
      <StatusBar barStyle="dark-content" />
      <CloseIcon onPress={onClose} />
    </View>
    <Page scrollable>
      <Loadable {...load} />
    </Page>
  </>
);

type DetailsProps = {
  header: ReactNode;
  children: ReactNode;
  stopText?: string;
  stopTestID?: string;
  disconnection: Disconnection;
};

/** The loaded content of a `ConnectionPage`, with the button that ends the connection. */
export const ConnectionDetails = (props: DetailsProps) => {
  const { header, children, stopText = CTA.stopConnecting, stopTestID, disconnection } = props;
  const styles = useStyles();
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <View style={styles.header}>{header}</View>
      <View style={styles.body}>{children}</View>
      <FormFooter>
        <Button
          type="tertiary"
          nounderline
          icon="bigclose"
          iconSize={14}
          text={stopText}
          testID={stopTestID}
          onPress={() => setAsking(true)}
        />
      </FormFooter>
      <DisconnectDialog {...disconnection} isVisible={isAsking} onCancel={() => setAsking(false)} />
    </>
  );
};

export const GoToLeasecard = ({ testID }: { testID?: string }) => {
  const dispatch = useAppDispatch();
  return <Button text="Go to Leasecard" testID={testID} onPress={() => dispatch(backTo(LEASECARD_TAB))} />;
};
