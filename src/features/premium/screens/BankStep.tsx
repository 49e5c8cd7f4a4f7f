/*
 * Lets the user connect banks during the set-up and see the state of those already connected.
 * `useLoad` runs `getConnections` for its loading and error state, while the list itself is read
 * from the store. Whether that list is surely empty decides the layout: either the connector takes
 * the footer, or the rows appear with a lighter connector below and the footer leads back to the
 * hub.
 */
import { Image, StyleSheet } from 'react-native';
import picture from '@/assets/pictures/dovrel-prem/bank.png';
import { useLoad } from '@/core/api/useLoad';
import { makeQuery } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { BANK_LIST_PATH } from '@/features/banks/shared/paths';
import { getConnections } from '@/state/shared/banks/connections';
import { BankLogo } from '@/ui/BankLogo';
import { Button } from '@/ui/Button';
import { LinkText } from '@/ui/Text';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Row, RowCard } from '../parts/rows';
import { SetupGate, SetupPage, useBackToHub } from '../setup/SetupPage';
import { BANK_STEP_PATH } from '../setup/rules';
import { bank as texts } from '../setup/texts';

/**
 * Carries this step's path in the query as `from`, so the bank list is told where the repair was
 * started.
 */
const REPAIR_PATH = BANK_LIST_PATH + makeQuery({ from: BANK_STEP_PATH });
/**
 * Shared by the two connectors below. Only one of them is rendered at a time, as they depend on
 * opposite values of `hasNone`, so the test ID stays unique on this screen.
 */
const connector = { successUrl: BANK_STEP_PATH, testID: 'add-another-bank' };

const styles = StyleSheet.create({ picture: { width: 240, height: 180, alignSelf: 'center' } });

const Banks = () => {
  const page = useLoad(getConnections);
  const connections = useAppSelector((state) => state.plaidConnections.data);
  const backToHub = useBackToHub();
  // An empty list proves nothing while loading or after an error, so both are ruled out first.
  // With `isLoading` true and no connections this is false, and the footer keeps its continue
  // button.
  const hasNone = !page.isLoading && !page.error && !connections.length;
  const footer = hasNone ? (
    <OpenBankingConnector {...connector} text={texts.connect} />
  ) : (
    <Button text={CTA.continue} onPress={backToHub} />
  );
  // Only rows with the status 'EXPIRED' or 'ERROR' lead to the repair path; the others get no
  // `href`.
  return (
    <SetupPage title={texts.title} text={texts.text} footer={footer}>
      <Image source={picture} alt="" style={styles.picture} />
      <Loadable {...page} waiting={<Skeleton shape="rows" count={2} />}>
        {!hasNone && (
          <>
            <RowCard>
              {connections.map(({ id, name, logo, status }) => (
                <Row
                  key={id}
                  title={name || texts.unnamed}
                  text={texts.states[status]}
                  start={<BankLogo logo={logo} />}
                  href={status === 'EXPIRED' || status === 'ERROR' ? REPAIR_PATH : undefined}
                />
              ))}
            </RowCard>
            <OpenBankingConnector
              {...connector}
              type="light"
              border
              fontSize={14}
              iconSize={14}
              text={texts.addAnother}
            />
          </>
        )}
      </Loadable>
      <LinkText align="center" href="/help/open-banking">
        {texts.howItWorks}
      </LinkText>
    </SetupPage>
  );
};

export default function BankStep() {
  return <SetupGate>{() => <Banks />}</SetupGate>;
}
