/*
 * Draws the credit builder tile from one view model, which growTile derives from store data, the
 * bank connections and the layout width. The status in that model decides what the tile is: a
 * plain view when ACTIVE, a pressable invitation with its own button when NOT_STARTED, and
 * otherwise one link with a next-step bar at the bottom. The same status picks the colour pair
 * that the pill and the bar share. Until the store has an entry for this card, a loader takes the
 * place of the body.
 */
import { Image, Pressable, View, useWindowDimensions } from 'react-native';
import experian from '@/assets/pictures/home/img-experian.png';
import agencies from '@/assets/pictures/home/logo-eet.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { linkProps } from '@/ui/linkProps';
import { Loader } from '@/ui/loading/Loader';
import { P, StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { useWindowFit } from '@/ui/useWindowFit';
import { cards } from '../texts';
import { growTile } from './growTile';

const texts = cards.dovrelGrow;
/**
 * Inferred from growTile, so a change to what it returns shows up as type errors in the views
 * below.
 */
type Tile = ReturnType<typeof growTile>;

/** Puts two things at the ends of a line, or below each other where they don't fit. */
const spread = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: 16,
} as const;

/**
 * The tile clips its children to the rounded border, which the picture and the next-step bar would
 * otherwise cover. The picture's width follows from the height of the ground: at 150 it is 350
 * wide, and if longer text stretches the ground to 300 it becomes 700, with the excess running off
 * to the left because it is pinned to the right. The wide variants work the same way, with 585 by
 * 160.
 */
const useStyles = createStyles((theme) => ({
  tile: { borderRadius: 8, borderWidth: 1, borderColor: theme.skyBlueLighten, overflow: 'hidden' },
  card: { backgroundColor: theme.white },
  top: { ...spread, gap: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...faces.bold, color: theme.black, fontSize: 18, lineHeight: 23 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 5, paddingHorizontal: 12 },
  round: { borderRadius: 16 },
  small: { fontSize: 13, lineHeight: 18 },
  // The subject is on the right; the text covers the left.
  ground: { minHeight: 150, justifyContent: 'center', backgroundColor: theme.primaryVeryLight },
  wideGround: { minHeight: 160 },
  // As high as the ground, and cut off on the left only.
  picture: { position: 'absolute', top: 0, right: 0, height: '100%', aspectRatio: 350 / 150 },
  widePicture: { aspectRatio: 585 / 160 },
  waiting: { height: 250, alignItems: 'center', justifyContent: 'center' },
  middle: { gap: 12, padding: 16 },
  start: { alignItems: 'flex-start', gap: 8, padding: 16 },
  besidePicture: { maxWidth: 220 },
  startButton: { width: 'auto' },
  agencies: { width: 185, height: 21 },
  oneAgency: { width: 65 },
  value: { ...faces.medium, color: theme.black, fontSize: 16, lineHeight: 21 },
  next: { ...spread, gap: 16 },
  nextTexts: { gap: 2 },
  nextButton: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 100,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  nextButtonText: { ...faces.medium, color: theme.white, fontSize: 14 },
}));

/** Text and icons use higher-contrast variants of the fill colours. */
const useStatusColours = (status: Tile['status']) => {
  const theme = useTheme();
  if (status === 'ERROR') return { background: theme.lightestPink, foreground: theme.errorText };
  if (status === 'ACTIVE') return { background: theme.greenLimeLight, foreground: theme.successText };
  // Catches NOT_STARTED and whatever other status growTile may return, so a new status gets the
  // primary colours until it has a case of its own. The foreground must also work as a fill, since
  // NextStepView paints its button with it under white text.
  return { background: theme.primaryVeryLight, foreground: theme.primaryText };
};

/**
 * Without a tile only the icon and heading appear, which is how the loading state uses it. The
 * pill needs a status, so it waits for the tile.
 */
const TopBannerView = ({ tile }: { tile?: Tile }) => {
  const styles = useStyles();
  const theme = useTheme();
  // The hook has to run on each render, so a missing tile borrows a status here. The resulting
  // colours go unused then, because the pill isn't drawn.
  const { background, foreground } = useStatusColours(tile?.status ?? 'NOT_STARTED');
  return (
    <View style={styles.top}>
      <View style={styles.name}>
        <FontIcon name="nav-grow" size={24} color={theme.primary} />
        <Heading level={2} as={StyledText} style={styles.title}>
          {texts.dovrelGrow}
        </Heading>
      </View>
      {tile && (
        <View style={[styles.pill, styles.round, { backgroundColor: background }]}>
          <StyledText style={[styles.small, { color: foreground }]}>{tile.statusTxt}</StyledText>
          <FontIcon name={tile.icon} size={14} color={foreground} />
        </View>
      )}
    </View>
  );
};

const Agencies = ({ tile }: { tile: Tile }) => {
  const styles = useStyles();
  // In the error state dots stand in for the logos, so the tile doesn't claim that any agency
  // receives reports.
  if (tile.status === 'ERROR') return <StyledText style={styles.value}>{texts.dot3}</StyledText>;
  // The picture and its alternative text depend on the same flag and must change together, since
  // the names are only readable inside the logos. For one agency the width drops from 185 to 65
  // while the height stays 21.
  return (
    <Image
      source={tile.isReportedToOne ? experian : agencies}
      alt={tile.isReportedToOne ? 'Experian' : 'Experian, Equifax and TransUnion'}
      resizeMode="contain"
      style={[styles.agencies, tile.isReportedToOne && styles.oneAgency]}
    />
  );
};

/**
 * `hasPicture` is decided once in DovrelGrowTile and passed down, so that the text narrows exactly
 * when the picture is drawn.
 */
type MiddleProps = { tile: Tile; hasPicture: boolean; onStart: () => void };

const MiddleView = ({ tile, hasPicture, onStart }: MiddleProps) => {
  const styles = useStyles();
  // Only the NOT_STARTED branch uses this, but a hook can't sit behind a condition. It is the same
  // object that useGrowTileSelect hands to growTile. It can be undefined, in which case the title
  // and text stay empty and the button is left out.
  const content = useAppSelector((state) => state.dovrelGrow.firebaseHomeDGData?.dovrelGrowMoved);
  if (tile.status === 'NOT_STARTED') {
    return (
      <View style={[styles.start, hasPicture && styles.besidePicture]}>
        <StyledText style={styles.title}>{content?.title}</StyledText>
        <P small>{content?.text}</P>
        {content?.buttonTxt ? (
          <Button
            text={content.buttonTxt}
            height="medium"
            fontSize={16}
            testID="get-start-btn"
            onPress={onStart}
            style={styles.startButton}
          />
        ) : null}
      </View>
    );
  }
  // Shared by ACTIVE plans and those with a step still to do; Agencies handles the error case
  // within it.
  return (
    <View style={styles.middle}>
      <View>
        <P small>{texts.yourSubscription}</P>
        <StyledText style={styles.value}>{tile.subName}</StyledText>
      </View>
      <View>
        <P small>{texts.reportingTo}</P>
        <Agencies tile={tile} />
      </View>
    </View>
  );
};

const NextStepView = ({ tile }: { tile: Tile }) => {
  const styles = useStyles();
  const column = useTextColumn();
  const { background, foreground } = useStatusColours(tile.status);
  // The button is a plain view, because the whole tile around it is already the link and a second
  // press target inside would compete with it. The two status colours swap roles: the light one
  // fills the bar, the strong one fills the button.
  return (
    <View style={[styles.next, { backgroundColor: background }]}>
      <View style={[styles.nextTexts, column(110)]}>
        <StyledText style={[styles.small, { color: foreground }]}>{tile.nextStepHead}</StyledText>
        <StyledText style={styles.value}>{tile.nextStepTxt}</StyledText>
      </View>
      <View testID="next-btn" style={[styles.nextButton, { backgroundColor: foreground }]}>
        <StyledText style={styles.nextButtonText}>{texts.letsGo}</StyledText>
      </View>
    </View>
  );
};

const useGrowTileSelect = (isWide: boolean) => {
  // Only undefined counts as loading. Any value stored under GROW_CARD, even null or false, ends
  // the loader.
  const isLoading = useAppSelector((state) => state.home.parts.GROW_CARD === undefined);
  const { dgHomePageData, firebaseHomeDGData } = useAppSelector((state) => state.dovrelGrow);
  // One expired bank is enough, and an empty list gives false. Returning a boolean from the
  // selector spares a render when the bank list changes but the outcome doesn't.
  const isBankExpired = useAppSelector((state) =>
    state.plaidConnections.data.some((bank) => bank.status === 'EXPIRED'),
  );
  // The model is built on each render, even while loading, so growTile has to cope with whatever
  // the store holds at that moment.
  return { isLoading, tile: growTile(dgHomePageData, isBankExpired, firebaseHomeDGData?.dovrelGrowMoved, isWide) };
};

/** The renter's credit builder: plan, agencies, and the one next step of its setup. */
export const DovrelGrowTile = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  // Native apps stay on the regular layout at any width, as both conditions must hold. The flag
  // also goes to growTile, so the model and the styles agree on the layout.
  const isWide = isWeb && width >= constants.maxScreenWidth;
  const { isNarrow, hasLargeText } = useWindowFit();
  const { isLoading, tile } = useGrowTileSelect(isWide);
  // Needs a picture address and enough room beside the text. When it is false, MiddleView also
  // lifts the 220 limit on the text's width.
  const hasPicture = Boolean(tile.backImg) && !isNarrow && !hasLargeText;
  const open = () => dispatch(push(tile.goTo));

  // Must stay below the hooks above, which have to run in the same order whether or not the data
  // is there.
  if (isLoading) {
    return (
      <View style={[styles.tile, styles.card]}>
        <TopBannerView />
        <View style={styles.waiting}>
          <Loader />
        </View>
      </View>
    );
  }
  const body = (
    <View style={styles.card}>
      <TopBannerView tile={tile} />
      <View style={[styles.ground, isWide && styles.wideGround]}>
        {hasPicture && (
          <Image
            source={{ uri: tile.backImg }}
            alt=""
            resizeMode="cover"
            style={[styles.picture, isWide && styles.widePicture]}
          />
        )}
        <MiddleView tile={tile} hasPicture={hasPicture} onStart={open} />
      </View>
    </View>
  );
  // An active plan has no action, and a new one has its own focusable button.
  if (tile.status === 'ACTIVE') return <View style={styles.tile}>{body}</View>;
  if (tile.status === 'NOT_STARTED') {
    // Keyboard focus skips the tile, since the button in MiddleView does the same thing and would
    // otherwise be a second stop for one action.
    return (
      <Pressable focusable={false} onPress={open} style={styles.tile}>
        {body}
      </Pressable>
    );
  }
  // Here the tile itself is the focusable link, and the bar sits inside it so that pressing the
  // step follows `goTo` too.
  return (
    <Pressable {...linkProps({ href: tile.goTo })} style={styles.tile}>
      {body}
      <NextStepView tile={tile} />
    </Pressable>
  );
};
