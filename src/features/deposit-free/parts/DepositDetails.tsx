/*
 * Lists what is known about a deposit: its kind, its reference and links to its documents. A cash
 * deposit gets one fixed link to the deposit checker, an insurance gets the documents that came
 * with the payment, and other types render nothing. Both kinds of link go through DocumentItem to
 * openDocument, which opens the address or shows an error toast.
 */
import { Image, Linking, View } from 'react-native';
import cashPicture from '@/assets/pictures/dfi/cash-deposit.png';
import { reportUnexpected } from '@/core/api/failures';
import { DEPOSIT_CHECKER_LINK } from '@/core/links';
import { openURL, toExternalUrl } from '@/core/navigation/openUrl';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import { isWeb } from '@/platform/os';
import type { TenantUserPayment } from '@/state/types/tenancyRecords';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { isInsurance } from '../rules';
import { review as texts, tenancy } from '../texts';
import { Fact } from './layout';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  picture: { width: 40, height: 40 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    maxWidth: '100%',
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: theme.primary,
  },
  name: { color: theme.primaryText },
}));

/**
 * A link that toExternalUrl can't turn into an address goes straight to the toast. On the web,
 * isWeb ends the condition before the await, so openURL still runs within the press. Elsewhere the
 * system is asked first whether it can open the address, and a rejection of that question is
 * caught and reported instead of escaping from the press handler. The toast shows the link as it
 * was given, not the converted one.
 */
const openDocument = async (link: string) => {
  const url = toExternalUrl(link);
  // Browsers block a window that opens after an `await`.
  if (url && (isWeb || (await Linking.canOpenURL(url).catch(reportUnexpected)))) openURL(url);
  else ToastController.showError({ title: `${errors.openUrlError}: ${link}` });
};

/**
 * The name serves as the visible text and as the label of the touchable. The icon is for documents
 * of a policy; the link to the deposit checker goes without it.
 */
const DocumentItem = ({ name, url, withIcon }: { name: string; url: string; withIcon?: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Touchable label={name} onPress={() => openDocument(url)} style={styles.document}>
      {withIcon && <FontIcon name="file" size={16} color={theme.primary} />}
      <P small style={styles.name}>
        {name}
      </P>
    </Touchable>
  );
};

/** The kind of deposit, its reference and its documents. */
export const DepositDetails = ({ payment }: { payment: TenantUserPayment }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { paymentType, paymentReferenceId, dfiDocuments } = payment;
  if (paymentType === 'CASH_DEPOSIT') {
    return (
      <>
        <View style={styles.row}>
          <Fact label={texts.depositType} value={tenancy.cashDeposit} />
          <Image source={cashPicture} alt="" style={styles.picture} />
        </View>
        {paymentReferenceId ? <Fact label={texts.cashReference} value={paymentReferenceId} /> : null}
        <Fact label={texts.policyDetails}>
          <DocumentItem name={texts.visitScheme} url={DEPOSIT_CHECKER_LINK} />
        </Fact>
      </>
    );
  }
  // Cash has returned above, so what gets past this line is an insurance. A new payment type stays
  // invisible here until it has a branch of its own.
  if (!isInsurance(paymentType)) return null;
  // The reference and the documents are optional: an empty reference drops its row, and a missing
  // or empty list drops the heading along with the documents. The uri is the React key, so it has
  // to be unique within the list.
  return (
    <>
      <View style={styles.row}>
        <Fact label={texts.depositType} value={texts.insuranceType} />
        <FontIcon name="piggybank" size={32} color={theme.primary} />
      </View>
      {paymentReferenceId ? <Fact label={texts.policyId} value={paymentReferenceId} /> : null}
      {dfiDocuments?.length ? (
        <Fact label={texts.policyDocuments}>
          {dfiDocuments.map(({ name, uri }) => (
            <DocumentItem key={uri} name={name} url={uri} withIcon />
          ))}
        </Fact>
      ) : null}
    </>
  );
};
