/*
 * Introduces the rental preferences on a single page instead of a row of slides. The texts are
 * still grouped as two slides: the first fills the page's title, intro and time, and the second
 * supplies two sections below them. Starting leads to the form for changing the preferences.
 */
import { Image } from 'react-native';
import picture from '@/assets/pictures/education/rental-preferences/walkthrough.png';
import homeSetup from '@/assets/pictures/jmi/dovrel-move.png';
import justMoveIn from '@/assets/pictures/jmi/powered-by-jmi.png';
import { WalkthroughPage } from '../parts/WalkthroughPage';
import { ImagesWrapper, Section, SectionItemText } from '../parts/sections';
import { rentalPreferences as texts } from '../texts/leasecard';

/**
 * The second group holds two title and text pairs: title with description, then subtitle with
 * text. Each pair becomes one Section.
 */
const { first, second } = texts.slides;

export default function RentalPreferencesEducation() {
  return (
    <WalkthroughPage
      onMountEventName="lcPrefsWalkthruShown"
      title={first.title}
      intro={first.description}
      minutes={first.takeMinutes}
      picture={picture}
      begin={{ text: texts.btnText, testID: 'lets-go-button', path: '/change-rental-preferences' }}
    >
      <Section title={second.title}>
        <SectionItemText>{second.description}</SectionItemText>
      </Section>
      <Section title={second.subtitle} border={false}>
        <SectionItemText>{second.text}</SectionItemText>
      </Section>
      <ImagesWrapper>
        <Image alt="" source={homeSetup} style={{ width: 150, height: 110 }} />
        <Image alt="Powered by Just Move In" source={justMoveIn} style={{ width: 120, height: 40 }} />
      </ImagesWrapper>
    </WalkthroughPage>
  );
}
