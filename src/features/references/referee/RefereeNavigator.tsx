import { useState } from 'react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import linkUsed from '@/assets/pictures/references/link-used.png';
import thanks from '@/assets/pictures/references/thanks.png';
import { useLoad } from '@/core/api/useLoad';
import { decode } from '@/core/navigation/match';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Heading } from '@/ui/Heading';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { Page } from '@/ui/page/Page';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryTitle, Subtitle } from '@/ui/Text';
import { useReferenceRoute } from '../kind';
import type { Kind } from '../kind';
import { getDataForReferenceByToken } from './actions';
import { kinds, shared, tokenError } from './texts';
import { FinishContext, useRequest } from './useRequest';

const styles = StyleSheet.create({
  ending: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 32 },
  picture: { width: 220, height: 180 },
});

const Ending = ({ picture, children }: { picture: ImageSourcePropType; children: ReactNode }) => (
  <View style={styles.ending}>
    <Image source={picture} alt="" accessible={false} style={styles.picture} />
    {children}
  </View>
);

/** Has no way out: the link is used up. */
const ThankYou = ({ titleTestID }: { titleTestID?: string }) => {
  const { kind, fullName } = useRequest();
  const content = (
    <Ending picture={thanks}>
      <Heading level={1} as={PrimaryTitle} primary align="center" testID={titleTestID}>
        {shared.thanks}
      </Heading>
      <P align="center">{`${kinds[kind].thankText} ${fullName}. ${shared.willUpdate}`}</P>
    </Ending>
  );
  return <FullpageDialog isVisible={titleTestID !== undefined} pageTitle={kinds[kind].pageTitle} content={content} />;
};

const Visit = ({ kind, token, children }: { kind: Kind; token: string; children: ReactNode }) => {
  const page = useLoad(getDataForReferenceByToken, kind, token);
  const [thanksTestID, finish] = useState<string>();
  const header = <ModalHeader title={kinds[kind].pageTitle} />;
  if (page.error === tokenError) {
    return (
      <>
        {header}
        <Page scrollable>
          <Ending picture={linkUsed}>
            <Heading level={1} as={Subtitle} bold align="center">
              {tokenError}
            </Heading>
          </Ending>
        </Page>
      </>
    );
  }
  return (
    <LoadablePage {...page} customHeader={header}>
      <FinishContext value={finish}>
        {children}
        <ThankYou titleTestID={thanksTestID} />
      </FinishContext>
    </LoadablePage>
  );
};

/** The layout of a referee's pages: loads the request behind the link. Another link starts from scratch. */
export default function RefereeNavigator({ children }: { children?: ReactNode }) {
  const { kind } = useReferenceRoute();
  const token = decode(useMatch().params.token);
  return (
    <Visit key={`${kind} ${token}`} kind={kind} token={token}>
      {children}
    </Visit>
  );
}
