import { View } from 'react-native';
import { Form, fieldOf } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { openURL } from '@/core/navigation/openUrl';
import { ToastController } from '@/core/toasts';
import { Message } from '@/ui/Message';
import { LongShield } from '@/ui/Shield';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Checkbox } from '@/ui/forms/Checkbox';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { FlowPage } from '@/ui/page/FlowPage';
import type { FlowFrameProps } from '@/ui/page/FlowPage';
import { createStyles } from '@/ui/theme';
import { terms as texts } from '../texts';

type Values = { checkPolicy?: boolean };

type Props = FlowFrameProps & {
  text: string;
  notice: string;
  links: readonly { text: string; url: string; testID?: string }[];
  buttonText: string;
  onAccept: () => unknown;
};

const form = formName<Values>('TermsCondition');
const Field = fieldOf<Values>();

const useStyles = createStyles((theme) => ({
  lead: { marginTop: 28, marginBottom: 4, color: theme.black },
  links: { marginBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
  link: { flex: 1, color: theme.primaryText },
}));

/** The terms to read, and the box that accepts them. */
export const TermsForm = ({ text, notice, links, buttonText, onAccept, ...frame }: Props) => {
  const styles = useStyles();
  const submit = ({ checkPolicy }: Values) =>
    checkPolicy ? onAccept() : ToastController.showError({ title: texts.pleaseAgreeToTerms });
  return (
    <Form name={form} onSubmit={submit}>
      <FlowPage {...frame} footer={<SubmitButton text={buttonText} testID="continue-button" />}>
        <P small>{text}</P>
        <Message text={notice} />
        <P style={styles.lead}>{texts.pleaseReadAndAgree}</P>
        <View style={styles.links}>
          {links.map(({ text: label, url, testID }) => (
            <Touchable key={label} label={label} testID={testID} onPress={() => openURL(url)} style={styles.row}>
              <P style={styles.link}>{label}</P>
              <ArrowIcon />
            </Touchable>
          ))}
        </View>
        <Field name="checkPolicy" control={Checkbox} label={texts.iAgree} noBorder testID="check-box-tc" />
        <LongShield />
      </FlowPage>
    </Form>
  );
};
