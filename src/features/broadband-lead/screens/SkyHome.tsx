import { useState } from 'react';
import { View } from 'react-native';
import header from '@/assets/pictures/sky-page/home-img.png';
import logo from '@/assets/pictures/sky-page/sky.png';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { PartnerList, PartnerLogo, PartnerPage, PartnerPicture } from '@/features/marketplace/shared/PartnerPage';
import { Caption } from '@/ui/Text';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { createStyles } from '@/ui/theme';
import { skyPage as texts } from '../texts';

const terms = [
  texts.tAndCPointOne,
  texts.tAndCPointTwo,
  texts.tAndCPointThree,
  texts.tAndCPointFour,
  texts.tAndCPointFive,
];

const useStyles = createStyles((theme) => ({
  section: { marginTop: 8, marginHorizontal: -constants.safeArea },
  terms: { gap: 8, marginHorizontal: -constants.safeArea, padding: constants.safeArea, backgroundColor: theme.cream },
}));

const Terms = () => {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <AccordionSection
        title={texts.termsAndConditions}
        isOpen={isOpen}
        setIsOpen={setIsOpen}
        allBordered
        withPV={false}
      >
        <View style={styles.terms}>
          {terms.map((text) => (
            <Caption key={text}>{text}</Caption>
          ))}
        </View>
      </AccordionSection>
    </View>
  );
};

export default function SkyHome() {
  const dispatch = useAppDispatch();
  return (
    <PartnerPage
      picture={<PartnerPicture source={header} />}
      onBack={() => dispatch(backTo('/home/services'))}
      title={texts.title}
      subtitle={texts.subtitle}
      price={{ label: texts.priceLabel, value: texts.price, note: texts.term }}
      partner={{
        label: texts.inPartnershipWith,
        logo: <PartnerLogo source={logo} name="Sky" width={50} height={31} />,
      }}
      lead={texts.lead}
      body={texts.withThisPackage}
      button={{ text: texts.getSetup, onPress: () => dispatch(push('/services/sky/sky-personal')) }}
    >
      <PartnerList items={texts.included} />
      <Terms />
    </PartnerPage>
  );
}
