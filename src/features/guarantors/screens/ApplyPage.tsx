/*
 * Presents the guarantor service and lets the user apply once they have consented. There is
 * nothing to fill in, so the page does without a `Form`: local state drives the same `Consent`
 * control that the invitation form uses. The button dispatches `applyToHousingHand`, which
 * replaces this page with the success page, so that going back doesn't return to the application.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { FormPage } from '@/ui/page/FormPage';
import { createStyles } from '@/ui/theme';
import { applyToHousingHand } from '../actions';
import { Consent } from '../parts/Consent';
import { apply as texts, pageTitle, serviceName } from '../texts';

/**
 * `fill` gives the text the width left beside the dot, so that long lines wrap. The dot's radius
 * is half its size, which makes it round.
 */
const useStyles = createStyles((theme) => ({
  fill: { flex: 1 },
  benefits: { gap: 16, paddingVertical: 24 },
  benefit: { flexDirection: 'row', gap: 12 },
  dot: { width: 8, height: 8, marginTop: 7, borderRadius: 4, backgroundColor: theme.primary },
}));

/** The application to the guarantor service. */
export default function ApplyPage() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Starts unchecked on each visit, and the button stays disabled until it is `true`. That is the
  // only check, as the action itself knows nothing of consent.
  const [hasConsent, setConsent] = useState(false);
  const back = () => dispatch(goBack(1, '/connections/guarantor/list'));
  return (
    <>
      <SimpleHeader title={pageTitle} options={{ theme: 'default', goBack: back }} />
      <FormPage
        title={serviceName}
        text={texts.text}
        pageFooter={
          <View style={styles.fill}>
            <Consent text={texts.consent} input={{ value: hasConsent, onChange: setConsent }} />
            <Button text={texts.button} disabled={!hasConsent} onPress={() => dispatch(applyToHousingHand())} />
          </View>
        }
      >
        <View style={styles.benefits}>
          <Heading level={2} as={Subtitle} bold>
            {texts.benefitsTitle}
          </Heading>
          {texts.benefits.map(({ title, text }) => (
            <View key={title} style={styles.benefit}>
              <View style={styles.dot} />
              <View style={styles.fill}>
                <P bold black>
                  {title}
                </P>
                <P small>{text}</P>
              </View>
            </View>
          ))}
        </View>
      </FormPage>
    </>
  );
}
