import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import tomorrow from '@/assets/pictures/dovrel-grow/dayBefore-disconnect.png';
import stopped from '@/assets/pictures/dovrel-grow/stopped.png';
import inOneWeek from '@/assets/pictures/dovrel-grow/week-disconnect.png';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, Title } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { findBankWarning, putOffBankWarning } from '../bankWarning';
import type { BankWarning } from '../bankWarning';
import { bankWarnings as texts } from '../dialogTexts';

const pictures = { WARNING_7: inOneWeek, WARNING_1: tomorrow, EXPIRED: stopped };

const useStyles = createStyles(() => ({
  picture: { width: '100%', height: 'auto', aspectRatio: 400 / 170, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  textBlock: { gap: 16, paddingTop: 20 },
  title: { ...faces.regular, fontSize: 26, lineHeight: 32 },
  strong: { ...faces.bold, fontSize: 26, lineHeight: 32 },
  group: { gap: 4 },
}));

const WarningText = ({ warning }: { warning: BankWarning }) => {
  const styles = useStyles();
  const { titleBold, titleRegular, header, desc, subDescLC, subDescRT } = texts[warning];
  return (
    <View style={styles.textBlock}>
      <Heading level={2} style={styles.title}>
        <Title style={styles.strong}>{titleBold}</Title> {titleRegular}
        <Title style={styles.strong}>{header}</Title>
      </Heading>
      <P>{desc}</P>
      <View style={styles.group}>
        <PrimaryText dark>{texts.gotLeasecard}</PrimaryText>
        <P>{subDescLC}</P>
      </View>
      <View style={styles.group}>
        <PrimaryText dark>{texts.usingRentTracking}</PrimaryText>
        <P>{subDescRT}</P>
      </View>
    </View>
  );
};

type Props = {
  warning?: BankWarning;
  onPrimaryBtnPress: () => void;
  onSecondaryBtnPress: () => void;
  /** Escape: the warning returns on the next visit. */
  onClose: () => void;
};

/** Warns that a bank will soon be, or is, disconnected. Without a warning it is closed. */
export const HWCentralDialog = ({ warning, onPrimaryBtnPress, onSecondaryBtnPress, onClose }: Props) => {
  const styles = useStyles();
  const { titleBold, titleRegular, header } = texts[warning ?? 'EXPIRED'];
  const { isLow } = useWindowFit();
  return (
    <CentrallyLocatedDialog
      isVisible={warning !== undefined}
      isQueued
      label={`${titleBold} ${titleRegular}${header}`}
      onClosePress={onClose}
      withCustomHeader={isLow ? null : <Image source={pictures[warning ?? 'EXPIRED']} alt="" style={styles.picture} />}
      content={warning && <WarningText warning={warning} />}
      primaryBtnText={CTA.reconnectBankAccount}
      onPrimaryBtnPress={onPrimaryBtnPress}
      secondaryBtnText={CTA.notNow}
      onSecondaryBtnPress={onSecondaryBtnPress}
    />
  );
};

const returnTo = makeQuery({ from: GROW_TAB });

/** Checks the bank connections when the home screen opens, and warns before they expire. */
export default function BankDisconnectCard() {
  const dispatch = useAppDispatch();
  const connections = useAppSelector((state) => state.plaidConnections.data);
  const [warning, setWarning] = useState<BankWarning>();
  useEffect(() => {
    let isCurrent = true;
    void dispatch(findBankWarning()).then((found) => isCurrent && setWarning(found));
    return () => {
      isCurrent = false;
    };
  }, [dispatch]);

  const reconnect = () => {
    const target = connections.length === 1 ? path('/account/banks/:id', { id: connections[0].id }) : '/account/banks';
    dispatch(push(`${target}${returnTo}`));
  };
  const putOff = () => {
    if (warning) putOffBankWarning(warning);
    setWarning(undefined);
  };
  return (
    <HWCentralDialog
      warning={warning}
      onPrimaryBtnPress={reconnect}
      onSecondaryBtnPress={putOff}
      onClose={() => setWarning(undefined)}
    />
  );
}
