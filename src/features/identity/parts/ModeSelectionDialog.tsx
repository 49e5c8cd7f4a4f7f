/*
 * Asks for the session mode and, in test mode, for the scenario, then passes both to
 * handleStartVerification. The values live in the store's form state: Form fills them in, and
 * Selects reads the mode back to decide whether the scenario is shown. While data is loading a
 * loader stands in for the form, so the form mounts with the values of the loaded session. An
 * unfinished session locks both fields but can still be submitted.
 */
import { fieldOf, Form } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Divider } from '@/ui/Divider';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loader } from '@/ui/loading/Loader';
import { MODES, TEST_SCENARIOS, validateModeSelection } from '../session';
import type { SessionOptions } from '../session';
import { modeSelection as texts } from '../texts';

type Props = Required<SessionOptions> & {
  isVisible: boolean;
  handleClose: () => void;
  handleStartVerification: (options: SessionOptions) => void;
  identId?: string;
  isCurrentVerificationCompleted: boolean;
  isLoading: boolean;
};

/**
 * The same name goes to Form and to the selector in Selects; with different names the scenario
 * field would not follow the mode.
 */
const form = formName<SessionOptions>('modeSelection');
const Field = fieldOf<SessionOptions>();

/**
 * The table's keys serve as both label and value. The form thus submits keys, and a key has to
 * equal its value for comparisons such as the one with MODES.TEST to hold.
 */
const itemsOf = (table: object) => Object.keys(table).map((value) => ({ label: value, value }));

const Selects = ({ isLocked }: { isLocked: boolean }) => {
  // Read from the current form state, not from the props, so the scenario field comes and goes as
  // soon as the mode is changed.
  const isTest = useAppSelector((state) => selectFieldValue(state, form, 'mode') === MODES.TEST);
  const common = { control: Select, isRequired: true, disabled: isLocked, visualizeDisabled: isLocked };
  return (
    <>
      <Field
        {...common}
        name="mode"
        label={texts.mode}
        items={itemsOf(MODES)}
        testID="idnow-verification-mode-selector"
      />
      {isTest && (
        <Field
          {...common}
          name="scenario"
          label={texts.scenario}
          items={itemsOf(TEST_SCENARIOS)}
          testID="idnow-verification-scenario-selector"
        />
      )}
    </>
  );
};

/** For staff: picks the vendor's mode and the outcome to simulate. An unfinished session keeps its own. */
export const ModeSelectionDialog = (props: Props) => {
  // A missing or empty mode and scenario fall back to TEST and HAPPYPATH. The fields are locked
  // only if there is an identId and the verification isn't completed: without an id, or with a
  // completed one, a new choice is free.
  const { isVisible, handleClose, handleStartVerification, identId, isLoading, mode, scenario } = props;
  return (
    <ConfirmationDialog
      isVisible={isVisible}
      title={texts.title}
      text={texts.text}
      onRequestClose={handleClose}
      onBackdropPress={handleClose}
    >
      {isLoading ? (
        <Loader />
      ) : (
        <Form
          name={form}
          initial={{ mode: mode || MODES.TEST, scenario: scenario || TEST_SCENARIOS.HAPPYPATH }}
          validate={validateModeSelection}
          onSubmit={handleStartVerification}
        >
          <Selects isLocked={Boolean(identId) && !props.isCurrentVerificationCompleted} />
          <Divider mb={15} />
          <SubmitButton text={texts.submit} testID="idnow-verification-confirm-submission" />
          <Button
            type="tertiary"
            text={CTA.cancel}
            testID="idnow-verification-cancel-submission"
            onPress={handleClose}
          />
        </Form>
      )}
    </ConfirmationDialog>
  );
};
