/**
 * The error texts that many screens share. Keys in `Part1` and `Part2` are the two sides of
 * a sentence around a value, such as an amount.
 */
export const errors = {
  checkOutFields: 'Check out this fields:\n',
  unknownError: 'Something went wrong',
  /** For a change whose response was lost. */
  unconfirmed: "We couldn't confirm whether this went through. Please check before you try again.",
  /** For a page that is older than the facts. */
  hasChanged: 'This has changed since you opened the page. Please check it again.',
  unknownErrorDescription: 'Our team has been notified about this error',
  /** Also compared with the note that the back end sends, so it has to stay as it is. */
  minimumThreeTransactionOld:
    "To verify this rent you need to show evidence of 3+ months. Please add more bank transactions, upload documents or write a message explaining why you can't provide more information",
  minimumThreeTransactionNew:
    'To verify this rent you need to show evidence of 3+ months.Please add more bank transactions.',
  errorBackend: 'Unexpected internal error occurred. Please try again in a moment, or contact support for help.',
  errorInvalidResponse: 'Invalid response',
  errorEmailExist: 'User already exists with this email',
  errorEmailNotExist: 'User with this email does not exist',
  errorVerifyUser: 'Email not verified - Please check your inbox or reset your password',
  errorIncomeMin: 'Annual income has to be at least',
  errorSpecialChar: 'Special characters not allowed',
  errorIncomeMinOrContractPart1: 'Enter a salary of',
  errorIncomeMinOrContractPart2: 'or more, or choose Zero Hour Contract below',
  errorEnterSalaryPart1: 'Enter a salary of',
  errorEnterSalaryPart2: 'or more',
  errorRentMin: 'Rent has to be at least',
  errorInvalidDate: 'Date is not correct',
  errorFutureDate: 'Date cannot be in the future',
  errorMaxDay: 'Last day in this month is',
  errorPhoneCode: 'Number validation failed. Try to including the country code (E.g. +39)',
  errorStartDateRangeLessCurrentDate: 'Must be less than the current date.',
  errorStartDateLessEndDate: 'Must be less than the end date.',
  errorEndDateRangeGreaterCurrentDate: 'Must be greater than the current date.',
  errorEndDateRangeGreaterStartDate: 'Must be greater than the start date.',
  errorOwnEmail: 'Email address cannot be your own email',
  documentsOrCodeIsRequired: 'Either document(s) or Share Code is required',
  errorRemoveLandlord: 'Landlord Reference must be removed first.',
  phoneIsRequired: 'Phone is required',
  invalidPhoneNumber: 'Please enter a valid phone number',
  errorTooFarDate:
    'This date is too far into the future. We can only accept reference start dates within 6 months from today.',
  errorSignIn: 'The username or password are incorrect. Please check the details provided are correct and try again.',
  accountLocked: 'The number of attempts is exceeded, your account is locked till',
  noTransactionsFrequency: 'No transactions found. Please try again with different bank account',
  noTransactionsForConfirm: 'No transactions found. Please try later or try again with different bank account',
  errorSavingPayments: 'We were unable to save your payments. Please try again.',
  errorBankConnecting: 'We were unable to connect to your bank. Please try again.',
  errorGettingPlaidData: 'We were unable to gather your information from this bank',
  errorInteger: 'The fractional number is not allowed',
  invalidEmail: 'Email is not correct',
  invalidPhone: 'Phone is not correct',
  invalidAmount: 'Amount is not valid',
  required: 'This field is required',
  invalidFirstName: 'First name is not correct',
  invalidLastName: 'Last name is not correct',
  invalidSurname: 'Surname is not correct',
  invalidName: 'Name is not correct',
  tooLong: 'Should not be longer than 500 characters',
  needAccessibilityRequirements: 'Enter your accessibility requirements',
  invalidMiddleName: 'Middle name is not correct',
  openUrlError: "Can't open this URL",
  startAndEndDate: 'Start date must be earlier than the end date',
  errorPostCode: 'Postcode is not correct. Postcode example: EN5 4EW',
  noConnectionError:
    'We could not log you in at this time. Please check that you have wifi or a strong network signal.',
  inactiveError: 'Your account is inactive. Please contact Dovrel Support.',
  needsReconnect: 'Account needs reconnecting',
  loginFailed:
    'We are unable to log you in at this time. Please try again later. If the problem persists, please contact support.',
  somethingWentWrong: 'Something went wrong!',
  unfortunatelyYouHaveAThinCreditFile: 'Unfortunately, you have a thin credit file.',
};

export type Errors = typeof errors;
