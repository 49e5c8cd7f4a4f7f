/*
 * Shows a full-page card that lists what rent tracking needs, links to more about it and closes
 * with a reassurance; it keeps no state and leaves the button's effect to the caller.
 */
import { LEARN_MORE_RT_LINK } from '@/core/links';
import { Divider } from '@/ui/Divider';
import { LinkText } from '@/ui/Text';
import { Card } from '@/ui/lists/Card';
import { IconList } from '@/ui/lists/IconList';
import { BoldDarkText, ContentWrapper, DarkText } from '@/ui/lists/notEligible';
import { notEligible as texts } from '../texts';

/**
 * The `unknown` return type lets a caller pass a handler that returns something, such as a
 * dispatch, without wrapping it.
 */
export const NotEligibleForRentTracking = ({ onPress }: { onPress: () => unknown }) => (
  <Card
    asPage
    withCardHead
    verticalAlign="top"
    header={texts.header}
    subHeader={texts.subHeader}
    footerBtn={texts.button}
    buttonType="big"
    onPress={onPress}
  >
    <IconList mt={20} listItems={texts.needs} icon={{ type: 'dots' }} />
    <LinkText href={LEARN_MORE_RT_LINK}>{texts.learnMore}</LinkText>
    <Divider mt={20} mb={20} />
    <ContentWrapper mb={20}>
      <DarkText>
        <BoldDarkText>{texts.dontWorry}</BoldDarkText>
        {texts.comeBack}
      </DarkText>
    </ContentWrapper>
  </Card>
);
