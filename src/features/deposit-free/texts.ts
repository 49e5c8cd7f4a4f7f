/**
 * Holds the wording of the deposit flow, grouped by topic into objects whose keys the screens
 * read. Entries are fixed texts, or functions that build a sentence around a value known only at
 * run time. The product name is also written out inside strings below, so changing this constant
 * alone doesn't change them.
 */
export const PRODUCT = 'Nuvaro™';

export const tenancy = {
  startDate: 'Start date',
  endDate: 'End date',
  totalRent: 'Total rent',
  acceptedInvites: 'Accepted invites',
  cashDeposit: 'Cash deposit',
};

/**
 * The order of steps matters, as they name successive stages. The texts perWeek and perMonth bring
 * their own slash, so an amount can stand directly before them.
 */
export const dfiInviteToRent = {
  header: 'Invite to pay rent deposit',
  steps: ['invite', 'deposit', 'move in'],
  title: "You've been invited to pay your rent deposit",
  invitedBy: 'You’ve been invited by',
  // Continues the sentence that invitedBy begins: "Hill Homes" gives "at Hill Homes to rent this
  // property".
  atAgency: (agency: string) => `at ${agency} to rent this property`,
  tenancySubTitle: 'Tenancy terms',
  perWeek: '/week',
  perMonth: '/month',
  chooseDeposit: 'Choose deposit:',
  available: 'available',
  notAvailable: 'not available',
  redavavEvadText: 'What is Nuvaro™?',
  cashDepositRequired: 'Cash deposit required',
  redavavEvadDescription: 'No need to pay a cash deposit with a Deposit replacement insurance',
  cashDepositDescription: 'Your cash will now be securely protected by MyDeposits',
  // The subject is added unchanged after the colon, so "Premium" gives "More about: Premium".
  about: (subject: string) => `More about: ${subject}`,
  oneOffPayment: 'One off payment',
  premium: 'Premium',
  taxes: 'Taxes',
  dovrelFee: 'Dovrel fee',
  monthPay: 'Monthly payment options avaliable',
  additionalSubTitle: 'The legal bit',
  additionalDescription:
    'After the first six months, you or your landlord may end the tenancy by giving two months’ written notice.',
  importantText1: 'This is not your Assured Shorthold Tenancy agreement (AST). This will be completed seperately.',
  acceptRedavavEvad: 'Accept with Nuvaro™',
  acceptCashDeposit: 'Accept with Cash Deposit',
  decline: 'Decline invite to rent',
  whatHappensText: 'What happens when I accept this invite?',
  // The question mark follows the address directly, so "Flat 2" ends the question as "rent Flat
  // 2?". An address that ends in a full stop would show both marks.
  modalText: (address: string) => `Are you sure you no longer want to rent ${address}?`,
  declineInvite: 'Decline Invite',
};

/**
 * Each of the four switch texts is a statement that the renter can agree with when nothing stands
 * in the way. A new one should keep that sense, because allRequired asks for every mark to be set,
 * and a statement phrased the other way round would ask for the wrong answer.
 */
export const acceptAndPay = {
  header: 'Accept and pay',
  title: 'Before you proceed',
  description: 'We just need you to confirm the following details',
  fields: {
    firstSwitch: 'You have not made more than two insurance claims in the past 5 years.',
    secondSwitch: 'You have never had insurance declined or withdrawn.',
    thirdSwitch:
      'You have no unsatisfied County Court Judgements, or Individual Voluntary Arrangements or been declared bankrupt.',
    fourthSwitch:
      'You have never been convicted, cautioned, or charged (but not yet tried) for any offence (not including motor violations).',
  },
  notifyText: 'You will now be redirected to Stripe to process your payment securely',
  allRequired: 'All check marks are required',
  back: 'Back',
};

/**
 * One message for each way in which a payment can fail to start: no agreement, an agreement that
 * isn't the current one, no session, or a payment page that didn't open.
 */
export const paymentErrors = {
  noAgreement: 'You have no deposit to pay at the moment.',
  otherAgreement: 'This isn’t your current invite, so it can’t be paid. You’ll find the current one under Your Offers.',
  noSession: 'Please sign in again to pay your deposit.',
  notOpened: 'The payment page didn’t open.',
};

/**
 * The text under processing is for a wait of moments, while the stillProcessing pair is for a
 * payment that may take hours and goes with the checkPayment button.
 */
export const payment = {
  securePayment: 'Secure payment',
  processing: 'Just one moment while we process your payment',
  insurance: 'Deposit Replacement Insurance',
  stillProcessing: 'Processing payment',
  stillProcessingText: 'Your payment is being processed. This can take up to a few hours.',
  checkPayment: 'Check Payment',
  declined: 'Payment declined',
  // The name is optional. "Ana" gives "Sorry Ana, but your card issuer…", while undefined, null or
  // an empty name gives "Sorry, but your card issuer…". The space belongs to the inner template,
  // so no gap is left before the comma when there is no name.
  declinedText: (firstName?: string | null) =>
    `Sorry${firstName ? ` ${firstName}` : ''}, but your card issuer declined this payment. Let’s try again.`,
  tryAnotherCard: 'Try a different card',
};

/**
 * The insurance and cash objects share the keys title and covered, so code can pick one by deposit
 * type and read both in the same way. A key added to one is needed in the other too. The covered
 * texts start in lower case, which suits a place inside a longer sentence.
 */
export const review = {
  readyToRent: 'ready to rent',
  insurance: { title: "You're Nuvaro™!", covered: "you're covered by Nuvaro™ insurance" },
  cash: { title: 'Deposit paid!', covered: "you've paid your cash deposit" },
  uncoveredTitle: 'Your tenancy agreement',
  propertyAddress: 'Property address',
  status: 'Status',
  paidBy: 'Deposit paid by',
  amount: 'Deposit amount',
  agent: 'Letting agent',
  depositType: 'Deposit type',
  insuranceType: 'Nuvaro™ Insurance',
  policyId: 'Policy ID',
  cashReference: 'mydeposits reference ID',
  policyDocuments: 'Policy documents',
  policyDetails: 'Policy details',
  visitScheme: 'Visit my deposits',
  refund: 'Refund',
};

/**
 * A sentence under checks can be reworded freely, but its key can't be renamed alone, since the
 * key is what gets sent. Listing the object's entries gives them in the order written here.
 */
export const cancellation = {
  title: 'Cancel Purchase',
  description: 'Please select the relevant items: ',
  oneRequired: 'At least one is required',
  /** By the code that is sent for each. */
  checks: {
    NO_LONGER_MOVING: 'I am no longer moving into this property.',
    NOTIFIED_AGENT: 'I have notified the Estate Agent that I am not moving into this property.',
    NOTIFIED_LANDLORD: 'I have notified the Landlord that I am not moving into this property.',
    PAID_AGENT_DEPOSIT: 'I have paid the Estate Agent 5 weeks cash deposit.',
    PAID_LANDLORD_DEPOSIT: 'I have paid the Landlord 5 weeks cash deposit.',
    NO_CLAIM_OUTSTANDING_FROM_AGENT: 'I have no claim outstanding from the Estate Agent',
    NO_CLAIM_OUTSTANDING_FROM_LANDLORD: 'I have no claim outstanding from the Landlord',
  },
};
