/*
 * Tells a renter that a section must be completed first, and links to the place where that is
 * done. It reads nothing from the store: the texts are fixed, and the single row leads to the
 * income pages.
 */
import { StyleSheet, View } from 'react-native';
import { LEARN_MORE_RA_LINK } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { LinkText, P, UppercaseTitle } from '@/ui/Text';
import { PassportItem } from '@/ui/forms/rows/PassportItem';
import { Card } from '@/ui/lists/Card';
import { CardWrapper, ContentWrapper } from '@/ui/lists/notEligible';
import { gate as texts } from '../texts';

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', marginTop: 10 }, requirements: { gap: 10 } });

/**
 * The row's progress is fixed at REQUIRED, and both progress texts are the same, so it doesn't
 * reflect how far the renter has got. Pressing it pushes rather than replaces, which keeps this
 * page in the history to come back to.
 */
export const NotEligibleForRA = () => {
  const dispatch = useAppDispatch();
  return (
    <CardWrapper>
      <Card
        asPage
        verticalAlign="top"
        withSubHeaderDivider
        header={texts.title}
        subHeader={texts.subHeader}
        headerContent={
          <LinkText href={LEARN_MORE_RA_LINK} style={styles.link}>
            {texts.learnMore}
          </LinkText>
        }
      >
        <View style={styles.requirements}>
          <UppercaseTitle>{texts.requirements}</UppercaseTitle>
          <P small>{texts.completeSections}</P>
        </View>
        <ContentWrapper asPage mt={20}>
          <PassportItem
            title={texts.verifyIncome}
            subTitles={{}}
            progress="REQUIRED"
            progressText={{ begin: texts.required, inProgress: texts.required }}
            onPress={() => dispatch(push('/education/income'))}
          />
        </ContentWrapper>
      </Card>
    </CardWrapper>
  );
};
