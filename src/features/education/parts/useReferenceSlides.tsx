/*
 * Builds the three slides that employer and landlord references have in common: an opening with
 * the time needed, the reason for asking, and how the referee is contacted. The caller supplies
 * the texts and two pictures, while the email picture on the last slide is the same for both. It
 * reads the account kind through a hook, so it must be called unconditionally during render.
 */
import type { ImageSourcePropType } from 'react-native';
import emailPicture from '@/assets/pictures/education/email-referee.png';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { Divider } from '@/ui/Divider';
import { BlueText } from '@/ui/carousel/slideTexts';
import { List } from '@/ui/lists/List';
import type { ReferenceTexts } from '../texts/references';
import { Note, Subsection, TimeNote } from './content';
import { DetailSlide } from './slides';
import { OpeningSlide } from '../shared/OpeningSlide';

/** The slides of both kinds of reference. */
export const useReferenceSlides = (
  { slides }: ReferenceTexts,
  pictures: Record<'opening' | 'why', ImageSourcePropType>,
) => {
  const { first, second, third } = slides;
  const isGuarantor = useIsGuarantor();
  // Chooses a key, not a text, so one choice serves both the first and the second slide. The third
  // has a single description for everyone.
  const description = isGuarantor ? 'guarantorDescription' : 'description';
  // The slides travel as an array, so each element carries its own key.
  return [
    <OpeningSlide key="first" title={first.title} description={first[description]} picture={pictures.opening}>
      <TimeNote>
        {first.minutes}
        <BlueText bold>{` ${first.verification}`}</BlueText>
      </TimeNote>
    </OpeningSlide>,
    <DetailSlide key="second" picture={pictures.why} title={second.title} description={second[description]}>
      {!isGuarantor && <Note text={second.explanation} />}
      <Divider mt={8} />
      <Subsection title={second.subtitle} text={second.text} />
    </DetailSlide>,
    <DetailSlide key="third" picture={emailPicture} title={third.title} description={third.description}>
      <Note text={third.explanation} />
      <Divider mt={8} />
      <Subsection title={third.subtitle}>
        <List items={third.list} mt={4} />
      </Subsection>
    </DetailSlide>,
  ];
};
