/*
 * Shows the references of one kind, employer or landlord, as given by the route. Loading fills the
 * store and the rows are read from there, so the load's own result serves only for the waiting and
 * error states. An empty list gets a picture and a hint in place of rows, and the button below
 * starts another reference.
 */
import { Image, StyleSheet, View } from 'react-native';
import empty from '@/assets/pictures/empty/people.png';
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { LightButton } from '@/ui/Button';
import { Section } from '@/ui/forms/rows/Section';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { P } from '@/ui/Text';
import { getReferenceList } from '../actions';
import type { Reference } from '../api';
import { sliceOf, useReferenceRoute } from '../kind';
import { openWalkthrough } from '../parts/links';
import { ReferenceItem } from '../parts/ReferenceItem';
import { LANDLORD_WIZARD_PATH, startPath } from '../paths';
import { kinds, list } from '../texts';

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  picture: { width: 240, height: 180 },
});

export default function ReferenceList() {
  const dispatch = useAppDispatch();
  const { kind } = useReferenceRoute();
  const page = useLoad(getReferenceList, kind);
  // Must be an array even before the first load ends: its length and rows are evaluated on each
  // render, whatever Loadable then decides to show.
  const references: Reference[] = useAppSelector((state) => state[sliceOf[kind]].referenceList);
  // A landlord list with at least one reference goes straight to the wizard. An empty landlord
  // list, and an employer list of whatever length, goes to the start path of its kind.
  const add = () => dispatch(push(kind === 'landlord' && references.length ? LANDLORD_WIZARD_PATH : startPath[kind]));
  return (
    <>
      <SimpleHeader title={kinds[kind].pageTitle} options={{ goBack: () => dispatch(backTo(LEASECARD_TAB)) }} />
      <Page scrollable>
        <Loadable {...page}>
          <Section
            title={kinds[kind].sectionTitle}
            onInfoIconPress={() => dispatch(openWalkthrough(kind))}
            hasTopMargin
            hasBottomMargin
          >
            {references.map((reference) => (
              <ReferenceItem key={reference.id} kind={kind} reference={reference} />
            ))}
            {references.length === 0 && (
              <View style={styles.empty}>
                <Image source={empty} alt="" accessible={false} style={styles.picture} />
                <P align="center">{list.notAddedYet}</P>
              </View>
            )}
          </Section>
          <LightButton
            text={CTA.addAnother}
            icon="add-circle"
            testID="employer-reference-add-another-button"
            onPress={add}
          />
        </Loadable>
      </Page>
    </>
  );
}
