/*
 * Offers a search field for an occupation and a list of matches to pick from. Typing dispatches a
 * request, and the matches come back through the store, not as a result of the call. The typed
 * text and the open state are kept here, while the chosen value belongs to the parent, for whom an
 * empty string means that nothing is chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Occupation } from '@/state/services';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { SearchField } from '@/ui/forms/SearchField';
import { Loader } from '@/ui/loading/Loader';
import { cardFrame, createStyles } from '@/ui/theme';
import { requestOccupations } from '../actions';
import { serviceAnorak as texts } from '../texts';

/**
 * Counts typed characters, blanks included: "a" closes the list and sends nothing, "ac" opens it
 * and searches.
 */
const MIN_SEARCH_LENGTH = 2;

const useStyles = createStyles((theme) => ({
  search: { gap: 8, paddingBottom: 20 },
  label: { ...faces.medium, color: theme.black, fontSize: 13, lineHeight: 18 },
  results: { ...cardFrame(theme), backgroundColor: theme.cream },
  loader: { padding: 12 },
  row: { padding: 12 },
  line: { borderTopWidth: 1, borderTopColor: theme.divider },
}));

/** Finds an occupation. Editing the text drops the choice, so that the insurer gets what the field shows. */
export const SearchAutoComplete = ({ setSelectedOccupation }: { setSelectedOccupation: (value: string) => void }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.services.isLoadingAuto);
  const results = useAppSelector((state) => state.services.occupationsData);
  const [text, setText] = useState('');
  // The matches stay in the store after a choice, so this flag is what hides the list.
  const [isOpen, setOpen] = useState(false);

  // Runs on each edit. Clearing the parent's value also disables the submit button of AnorakDetail
  // until a match is picked again.
  const search = (typed: string) => {
    const isLongEnough = typed.length >= MIN_SEARCH_LENGTH;
    setText(typed);
    setSelectedOccupation('');
    setOpen(isLongEnough);
    // The handler does not wait for the request, so without the catch a failure would be an
    // unhandled rejection.
    if (isLongEnough) dispatch(requestOccupations(typed)).catch(reportUnexpected);
  };
  // The name goes into the field and the value to the parent. The text is set directly, because
  // going through search would clear the choice and open the list again.
  const choose = ([name, value]: Occupation) => {
    setText(name);
    setSelectedOccupation(value);
    setOpen(false);
  };

  return (
    <View style={styles.search}>
      <P style={styles.label}>{texts.whatYourMainOccupation}</P>
      <SearchField value={text} onChange={search} label={texts.occupation} placeholder={texts.search} />
      {isLoading && (
        <View style={[styles.results, styles.loader]}>
          <Loader size={24} />
        </View>
      )}
      {isOpen && results.length > 0 && (
        <View style={styles.results}>
          {results.map((result, index) => (
            <Touchable
              key={result.join()}
              label={result[0]}
              onPress={() => choose(result)}
              style={[styles.row, index > 0 && styles.line]}
            >
              <P black>{result[0]}</P>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
};
