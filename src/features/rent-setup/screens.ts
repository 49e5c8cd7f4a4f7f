export { ConsentGate, RentGate, SessionGate } from './screens/gates';

export { RtAddressAutoSearch, RtAddressList, RtWhereNewProperty } from './screens/guided/address';
export { RtFaqPage, RtLearnMore } from './screens/guided/articles';
export { DepositPage } from './screens/guided/DepositPage';
export { EducationScreen, RentTrackEntry, RtTermsCondition } from './screens/guided/entry';
export { RtAddBankAccount, RtConnectedBanks, RtTellUsRentPayment, RtTransactionsList } from './screens/guided/payment';
export { DobPage, RtPhoneScreen } from './screens/guided/personalDetails';
export { ReviewScreen } from './screens/guided/ReviewScreen';
export { RtMoveIntoProperty } from './screens/guided/RtMoveIntoProperty';
export { SuccessScreen } from './screens/guided/SuccessScreen';
export { TipsScreen } from './screens/guided/TipsScreen';
export { UploadDoc } from './screens/guided/UploadDoc';

export { AddressAutoSearch, MoveIntoProperty, SelectAddressGate, WhereNewProperty } from './screens/short/address';
export { SimplifiedRentTracking, TermsCondition } from './screens/short/entry';
export { ConnectedBanks, TransactionsList } from './screens/short/payment';
export { TellUsRentPayment, UnusedRentList } from './screens/short/rent';
export { RentPopup } from './screens/short/RentPopup';
export { SelectedTransaction } from './screens/short/SelectedTransaction';
