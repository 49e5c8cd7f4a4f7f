import { failureMessage, isSilent, markFailureShown } from '@/core/api/failures';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Income } from '@/state/shared/income/api';
import { useIncomeRedirect } from '@/state/shared/income/useIncomeRedirect';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { StepPage } from '@/ui/page/StepPage';
import { LinkText } from '@/ui/Text';
import { FormMessage } from '../parts/FormMessage';
import { HelpText } from '../parts/HelpText';
import { confirmed } from '../paths';
import { noIncome as texts } from '../texts';

const form = formName('addIncomeSource');

const declare = () =>
  Income.submitSources({ sources: ['NO_INCOME'] }).catch((failure: unknown) => {
    if (!isSilent(failure)) markFailureShown(failure, failureMessage(failure));
    throw failure;
  });

export default function NoIncome() {
  const dispatch = useAppDispatch();
  const back = useIncomeRedirect() ?? (() => dispatch(backTo('/income')));
  return (
    <Form name={form} onSubmit={declare} onSuccess={() => dispatch(push(...confirmed))}>
      <StepPage
        header={{ leftBtnText: texts.back, onLeftBtnPress: back }}
        pageContent={{
          title: texts.title,
          text: (
            <>
              {texts.text}{' '}
              <LinkText onPress={back} style={{ fontSize: 18 }}>
                {texts.chooseIncome}
              </LinkText>
              .
            </>
          ),
        }}
        message={{
          bold: false,
          mt: 24,
          text: <HelpText before={texts.message} link={texts.messageLink} after={texts.messageSecondPart} />,
        }}
        pageFooter={<SubmitButton text={CTA.saveContinue} />}
      >
        <FormMessage />
      </StepPage>
    </Form>
  );
}
