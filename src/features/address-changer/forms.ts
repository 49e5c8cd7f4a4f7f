import { formatDayMonthYearToDash } from '@/core/dates';
import type { DatePart, DayMonthYear } from '@/core/dates';
import { checkBirthDate } from '@/core/validation/birthDateValidation';
import { isDateExpired, isDateValid } from '@/core/validation/dateValidation';
import { isInvalidEmail, isInvalidName, isPhoneValid } from '@/core/validation/validators';
import type { AddressChangerPersonalData } from '@/state/services';
import { texts } from './texts';

export type DateValues = { calDay: string; calMonth: string; calYear: string };
export type AboutYouValues = DateValues &
  Record<'tellUsFirstName' | 'tellUsLastName' | 'tellUsEmail' | 'tellUsMobile', string>;

export const DATE_FIELDS = { day: 'calDay', month: 'calMonth', year: 'calYear' };

const toOption = (part?: DatePart) => (Number(part) ? `${Number(part)}` : '');

const fromParts = ({ date, month, year }: DayMonthYear = {}): DateValues => ({
  calDay: toOption(date),
  calMonth: toOption(month),
  calYear: toOption(year),
});

/** "YYYY-MM-DD" as the values of the three selects. */
export const toDateValues = (day?: string | null) => {
  const [year, month, date] = day?.split('-') ?? [];
  return fromParts({ date, month, year });
};

export const toDay = ({ calDay, calMonth, calYear }: DateValues) =>
  formatDayMonthYearToDash(calDay, Number(calMonth) - 1, calYear);

export const checkMoveDate = ({ calDay, calMonth, calYear }: Partial<DateValues>) => {
  if (!calDay || !calMonth || !calYear) return undefined;
  const text = `${calDay}/${calMonth}/${calYear}`;
  if (!isDateValid(text)) return texts.moveDate.invalid;
  return isDateExpired(text) ? texts.moveDate.past : undefined;
};

type Profile = { firstName: string; lastName: string; email: string; phone: string; dateOfBirth?: DayMonthYear };

export const toAboutYouValues = (stored: AddressChangerPersonalData | null | undefined, profile: Profile) => ({
  tellUsFirstName: (stored ?? profile).firstName,
  tellUsLastName: (stored ?? profile).lastName,
  tellUsEmail: (stored ?? profile).email,
  tellUsMobile: stored?.mobile ?? profile.phone,
  ...(stored ? toDateValues(stored.dob) : fromParts(profile.dateOfBirth)),
});

export const toPersonalData = (values: AboutYouValues): AddressChangerPersonalData => ({
  firstName: values.tellUsFirstName,
  lastName: values.tellUsLastName,
  dob: toDay(values),
  email: values.tellUsEmail,
  mobile: values.tellUsMobile,
});

const check = (value: string | undefined, required: string, isInvalid: (text: string) => boolean, invalid: string) => {
  const text = value?.trim();
  return text ? isInvalid(text) && invalid : required;
};

export const validateAboutYou = (values: Partial<AboutYouValues>) => {
  const t = texts.aboutYou;
  return {
    tellUsFirstName: check(values.tellUsFirstName, t.firstNameRequired, isInvalidName, t.invalidFirstName),
    tellUsLastName: check(values.tellUsLastName, t.lastNameRequired, isInvalidName, t.invalidLastName),
    tellUsEmail: check(values.tellUsEmail, t.emailRequired, isInvalidEmail, t.invalidEmail),
    tellUsMobile: check(values.tellUsMobile, t.mobileRequired, (text) => !isPhoneValid(text), t.invalidMobile),
    _error: checkBirthDate({ date: values.calDay, month: values.calMonth, year: values.calYear }),
  };
};
