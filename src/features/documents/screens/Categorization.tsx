/*
 * Lets the user choose the type of document to upload for the area given in the path.
 * useDocumentsArea loads the types, the store's key list sets which cards appear and in what
 * order, and Loadable takes the load's state around them. A press replaces this screen with the
 * upload screen, so going back from there skips the choice.
 */
import { View } from 'react-native';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { FontIcon } from '@/ui/FontIcon';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { P } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { useDocumentsArea } from '../parts/useDocumentsArea';
import { uploadPath } from '../shared/paths';
import { categorization as texts } from '../texts';

/**
 * The background comes after the spread of cardFrame, so it wins if the frame sets one too.
 */
const useStyles = createStyles((theme) => ({
  list: { gap: 12, marginTop: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  name: { flex: 1, color: theme.black },
}));

export default function Categorization() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { area, typesLoad, types, back } = useDocumentsArea();
  // Every key listed here must exist in types, because the cards read types[key].document_name
  // without a check.
  const keys = useAppSelector((state) => state.documents.categorizationKeys);
  // The section affects just the back label and the subtitle. One without an entry of its own gets
  // the default wording, so a new section works before it has texts.
  const { backButtonText, subtitle } = texts.bySection.get(area.section) ?? texts.default;
  return (
    <StepPage
      header={{ onLeftBtnPress: back, leftBtnText: backButtonText, withHelp: false }}
      pageContent={{ title: texts.title, text: subtitle }}
    >
      <Loadable {...typesLoad}>
        <View style={styles.list}>
          {keys.map((key) => (
            <Touchable
              key={key}
              label={types[key].document_name}
              onPress={() => dispatch(replace(uploadPath(area, key)))}
              style={styles.card}
            >
              <FontIcon name="file" size={24} color={theme.primary} />
              <P style={styles.name}>{types[key].document_name}</P>
              <ArrowIcon />
            </Touchable>
          ))}
        </View>
      </Loadable>
    </StepPage>
  );
}
