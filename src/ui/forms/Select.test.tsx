/*
 * Runs Select and MonthYearPicker inside a real form, store and dialog host, and checks what the
 * user sees against what the form holds. The helpers work as a user would: press the field by its
 * label, press a radio row in the sheet, and wait for the sheet to go. The first test covers
 * values set by hand and by code, the second the moment when errors appear.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { fieldOf, Form } from '@/core/forms/Form';
import { changeField, formName, selectForm, submitForm } from '@/core/forms/forms';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { MonthYearPicker } from './MonthYearPicker';
import { Select } from './Select';

// Anything that asks for the system setting here is told to reduce motion.
jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);

type Home = { country?: string; since?: { month?: string; year?: string } };
const form = formName<Home>('home');
const HomeField = fieldOf<Home>();
const countries = [
  { label: 'France', value: 'FR' },
  { label: 'United Kingdom', value: 'GB' },
];

/**
 * DialogHost surrounds the form because the options open in a sheet. The two date fields have
 * dotted names, so their values land in a nested `since` object.
 */
const HomeForm = () => (
  <DialogHost onModalVisible={() => {}}>
    <Form name={form}>
      <HomeField name="country" control={Select} label="Country" items={countries} placeholder={{ label: 'Choose' }} />
      <MonthYearPicker monthName="since.month" yearName="since.year" pastYearsAmount={1} withFuture />
    </Form>
  </DialogHost>
);

/**
 * The sheet must already be open. Only its rows have the radio role, so finding none means that it
 * has closed; without the wait, a following step could still meet the old rows.
 */
const take = async (item: string) => {
  await fireEvent.press(screen.getByRole('radio', { name: item }));
  // Waits for the sheet to close.
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
};
const choose = async (label: string, item: string) => {
  await fireEvent.press(screen.getByLabelText(label));
  await take(item);
};
/**
 * Reads the text announced as the field's value, which is the item's label and not the stored
 * code: "France" for FR.
 */
const shown = (label: string) => screen.getByLabelText(label).props.accessibilityValue.text;

test('shows the form value, whether set by the user or by code', async () => {
  const { dispatch, getState, wrapper } = inStore();
  const values = () => selectForm(getState(), form).values;
  await render(<HomeForm />, { wrapper });
  expect(shown('Country')).toBe('Choose');

  await choose('Country', 'United Kingdom');
  expect(values()).toEqual({ country: 'GB' });
  // Changes the value from outside the control, which must then show it without having been
  // touched.
  await act(() => void dispatch(changeField(form, 'country', 'FR')));
  expect(shown('Country')).toBe('France');
  await choose('Country', 'United Kingdom');
  expect(shown('Country')).toBe('United Kingdom');
  // Taking the placeholder stores null; the key stays in the form's values.
  await choose('Country', 'Choose');
  expect(values()).toEqual({ country: null });
});

test('month and year errors show on submit, not before', async () => {
  const { dispatch, getState, wrapper } = inStore();
  await render(<HomeForm />, { wrapper });
  await choose('Month', 'March');
  expect(screen.queryByText('required')).toBeNull();
  // Month is already filled in, so submitting leaves just one "required", for the year.
  await act(() => dispatch(submitForm(form)));
  expect(screen.getAllByText('required')).toHaveLength(1);

  await fireEvent.press(screen.getByLabelText('Year'));
  const year = new Date().getFullYear();
  // The name may sit in either prop, depending on how the row was rendered.
  const years = screen.getAllByRole('radio').map((row) => row.props['aria-label'] ?? row.props.accessibilityLabel);
  // The placeholder comes first, then the years from latest to earliest. pastYearsAmount={1}
  // covers just the current year, and withFuture adds two more: in 2030 the list is 2032, 2031,
  // 2030.
  expect(years).toEqual(['Choose Year', `${year + 2}`, `${year + 1}`, `${year}`]);
  await take(`${year}`);
  // Both parts are stored as strings, and March is '3' without a leading zero.
  expect(selectForm(getState(), form).values).toEqual({ since: { month: '3', year: `${year}` } });
  expect(screen.queryByText('required')).toBeNull();
});
