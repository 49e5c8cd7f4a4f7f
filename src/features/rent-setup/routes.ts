import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The guided setup, which the back end leads, and the short one, which builds on the renter's own records. */
export const rentSetup: FeatureRoute[] = [
  { path: '/rent-track', screen: screen('RentTrackEntry') },
  { path: '/rent-track/rt-education/:startNav/:flowType', screen: screen('EducationScreen') },
  { path: '/rent-track/rt-tac', screen: screen('RtTermsCondition') },
  {
    screen: screen('SessionGate'),
    routes: [
      { path: '/rent-track/rt-address-list', screen: screen('RtAddressList') },
      { path: '/rent-track/rt-whereis-property/:status', screen: screen('RtWhereNewProperty') },
      { path: '/rent-track/rt-mannual-address/:status', screen: screen('RtAddressAutoSearch') },
      { path: '/rent-track/rt-movein-property/:status', screen: screen('RtMoveIntoProperty') },
      { path: '/rent-track/rt-tell-rent/:status', screen: screen('RtTellUsRentPayment') },
      { path: '/rent-track/rt-add-bank/:status', screen: screen('RtAddBankAccount') },
      { path: '/rent-track/rt-connected-bank/:status', screen: screen('RtConnectedBanks') },
      { path: '/rent-track/rt-transaction-list/:accountId/:status', screen: screen('RtTransactionsList') },
      { path: '/rent-track/rt-deposit-screen', screen: screen('DepositPage') },
      { path: '/rent-track/rt-upload-doc/:status', screen: screen('UploadDoc') },
      { path: '/rent-track/rt-review', screen: screen('ReviewScreen') },
      { path: '/rent-track/rt-edit-dob/:status', screen: screen('DobPage') },
      { path: '/rent-track/rt-edit-phone/:status', screen: screen('RtPhoneScreen') },
    ],
  },
  { path: '/rent-track/rt-tips/:screenName', screen: screen('TipsScreen') },
  { path: '/rent-track/success-screen/:subscriptionCode/:isRtStart', screen: screen('SuccessScreen') },
  { path: '/rent-track/learn-more', screen: screen('RtLearnMore') },
  { path: '/rent-track/faq', screen: screen('RtFaqPage') },

  { path: '/simplified-rt', screen: screen('SimplifiedRentTracking') },
  { path: '/simplified-rt/terms-condition', screen: screen('TermsCondition') },
  {
    screen: screen('ConsentGate'),
    routes: [
      { path: '/simplified-rt/select-address', screen: screen('SelectAddressGate') },
      { path: '/simplified-rt/property-list', screen: screen('SelectAddressGate') },
      { path: '/simplified-rt/where-property', screen: screen('WhereNewProperty') },
      { path: '/simplified-rt/manual-address', screen: screen('AddressAutoSearch') },
      { path: '/simplified-rt/move-in-property', screen: screen('MoveIntoProperty') },
      { path: '/simplified-rt/unused-rent-list', screen: screen('UnusedRentList') },
      { path: '/simplified-rt/tell-payment', screen: screen('TellUsRentPayment') },
    ],
  },
  {
    screen: screen('RentGate'),
    routes: [
      { path: '/simplified-rt/connected-bank', screen: screen('ConnectedBanks') },
      { path: '/simplified-rt/transactions-list/:selectedAccountId', screen: screen('TransactionsList') },
      { path: '/simplified-rt/selected-transactions', screen: screen('SelectedTransaction') },
    ],
  },
  { path: '/simplified-rt/success-popup', screen: screen('RentPopup') },
];
