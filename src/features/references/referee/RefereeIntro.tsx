import { StyleSheet, View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { ActionCard } from '@/ui/ActionCard';
import { useSteps } from '@/ui/forms/wizard/steps';
import { Heading } from '@/ui/Heading';
import { List } from '@/ui/lists/List';
import { CardContainer } from '@/ui/page/containers';
import { FormPage } from '@/ui/page/FormPage';
import { P, PrimaryText } from '@/ui/Text';
import { employerTexts, kinds, shared } from './texts';
import { testPrefix, useRequest } from './useRequest';

const styles = StyleSheet.create({
  conditions: { gap: 4, marginBottom: 24 },
  tenancy: { gap: 2 },
  card: { marginBottom: 24 },
});

const rejectPaths = {
  employer: (token: string) => path('/references/employer-submit/:token/reject', { token }),
  landlord: (token: string) => path('/references/landlord-submit/:token/reject', { token }),
};

const Conditions = () => {
  const { name, company } = useRequest();
  const texts = employerTexts(name, company);
  return (
    <View style={styles.conditions}>
      <Heading level={2} as={PrimaryText} dark>
        {texts.conditionsTitle}
      </Heading>
      <List items={texts.conditions} />
      <P small>{texts.otherwise}</P>
    </View>
  );
};

export const RefereeIntro = () => {
  const dispatch = useAppDispatch();
  const { kind, token, name, fullName, address } = useRequest();
  const { next } = useSteps();
  const texts = kinds[kind];
  const tenancy = (
    <View style={styles.tenancy}>
      <P small>{fullName}</P>
      <PrimaryText dark>{address}</PrimaryText>
    </View>
  );
  return (
    <FormPage title={`${texts.introTitle} ${fullName}`} text={`${name} ${texts.introText}`} hasBorderBottom={false}>
      {kind === 'employer' && <Conditions />}
      <CardContainer style={styles.card}>
        <ActionCard
          title={texts.cardTitle}
          titleTestID={`${testPrefix[kind]}-title`}
          text={texts.cardText(name)}
          content={kind === 'landlord' && tenancy}
          buttonText={shared.begin}
          buttonTestID={`${testPrefix[kind]}-begin`}
          onPress={next}
          secondaryBtn={shared.unable}
          secondaryBtnTextID={`${testPrefix[kind]}-unable-to-supply`}
          onSecondaryBtnPress={() => dispatch(push(rejectPaths[kind](token)))}
        />
      </CardContainer>
    </FormPage>
  );
};
