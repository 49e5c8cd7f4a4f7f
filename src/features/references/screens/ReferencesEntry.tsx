/*
 * Introduces a reference request: why it is needed, what to have at hand and how long it takes.
 * The kind from the route picks the wording, the button's test id and the path that follows, so
 * one screen serves employers and landlords. Closing it leads back to the leasecard tab.
 */
import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Heading } from '@/ui/Heading';
import { List } from '@/ui/lists/List';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { ContentContainer } from '@/ui/page/containers';
import { FormPage } from '@/ui/page/FormPage';
import { P, PrimaryText } from '@/ui/Text';
import { useReferenceRoute } from '../kind';
import { startPath } from '../paths';
import { entry } from '../texts';

/**
 * Written out because the employer's id says "employee", so it cannot be built from the kind.
 */
const testIDs = { employer: 'employee-reference-begin-button', landlord: 'landlord-reference-begin-button' };

export default function ReferencesEntry() {
  const dispatch = useAppDispatch();
  const { kind } = useReferenceRoute();
  const texts = entry[kind];
  const begin = () => {
    // Logs employerReferenceStart or landlordReferenceStart. The call is not awaited, so a slow
    // log does not hold up the navigation.
    void Analytics.logEvent(`${kind}ReferenceStart`);
    dispatch(push(startPath[kind]));
  };
  return (
    <>
      <ModalHeader title={texts.pageTitle} onClosePress={() => dispatch(backTo(LEASECARD_TAB))} />
      <ProgressBar progress={1} label={texts.pageTitle} />
      <FormPage
        title={texts.title}
        text={texts.text}
        footer={<Button text={texts.btnText} testID={testIDs[kind]} onPress={begin} />}
      >
        <ContentContainer smallPadding hasBorderBottom>
          <Heading level={2} as={PrimaryText} dark>
            {texts.listTitle}
          </Heading>
          <List items={texts.listText} small={false} />
        </ContentContainer>
        <ContentContainer smallPadding>
          <P>{texts.description}</P>
        </ContentContainer>
      </FormPage>
    </>
  );
}
