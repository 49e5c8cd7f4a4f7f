/*
 * Shows which identity documents can be used and starts the verification from the footer. The
 * default export asks `pathOf` and `stateOf` whether the step is open for the current status, and
 * otherwise redirects to the hub. `Guide` itself holds no state and leaves the whole verification
 * to `IdnowVerification`.
 */
import { Image, View } from 'react-native';
import drivingLicence from '@/assets/pictures/identity-verification/driving-licence.png';
import residencePermit from '@/assets/pictures/identity-verification/eu-residence-card.png';
import passport from '@/assets/pictures/identity-verification/passport.png';
import idCard from '@/assets/pictures/identity-verification/id-card.png';
import { IDV_VALID_DOCUMENTS } from '@/core/links';
import { IdnowVerification } from '@/features/identity/shared/IdnowVerification';
import { PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import { Redirect } from '@/ui/Routes';
import { LinkText, P } from '@/ui/Text';
import { cardFrame, createStyles } from '@/ui/theme';
import { Note } from '../parts/Note';
import { SetupGate, SetupPage } from '../setup/SetupPage';
import { pathOf, stateOf } from '../setup/rules';
import { guide as texts } from '../setup/texts';

/**
 * The name is also the React key of its tile, so no two documents may share one.
 */
const documents = [
  { name: texts.passport, picture: passport },
  { name: texts.drivingLicence, picture: drivingLicence },
  { name: texts.idCard, picture: idCard },
  { name: texts.residencePermit, picture: residencePermit },
];

/**
 * Gives two tiles to a row: two take 80% of the width plus the gap, while a third would need 120%
 * and wraps. `flexGrow` then stretches the pair over the rest, so the four documents form two full
 * rows.
 */
const useStyles = createStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 16,
    paddingHorizontal: 8,
    ...cardFrame(theme),
    borderRadius: 12,
    backgroundColor: theme.white,
  },
  picture: { width: 96, height: 72 },
}));

const Guide = () => {
  const styles = useStyles();
  // The pictures have an empty `alt` because the name below each one already says what it is, and
  // a screen reader would otherwise announce it twice.
  return (
    <SetupPage
      title={texts.title}
      text={texts.text}
      footer={<IdnowVerification redirect="CREDIT_CHECK" buttonText={texts.start} />}
    >
      <View role="list" style={styles.grid}>
        {documents.map(({ name, picture }) => (
          <View key={name} role="listitem" style={styles.tile}>
            <Image source={picture} alt="" resizeMode="contain" style={styles.picture} />
            <P small bold align="center" black>
              {name}
            </P>
          </View>
        ))}
      </View>
      <Note text={texts.tip} />
      <LinkText href={IDV_VALID_DOCUMENTS}>{texts.validDocuments}</LinkText>
    </SetupPage>
  );
};

/**
 * Runs the same `stateOf` and `pathOf` pair as `ConfirmAndCheck`, so both screens are opened or
 * closed by the shared rules and not by conditions of their own.
 */
export default function DocumentGuide() {
  return (
    <SetupGate>
      {(status) =>
        // A link must not offer a new check where the hub offers none.
        pathOf('idVerification', stateOf('idVerification', status)) ? <Guide /> : <Redirect to={PREMIUM_SETUP_PATH} />
      }
    </SetupGate>
  );
}
