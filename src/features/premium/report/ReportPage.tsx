/*
 * Frames a premium page: a step header with the data source beside it, then a scrollable body with
 * the title and the caller's children. It keeps no state of its own; the left header button
 * dispatches a navigation action through the store.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { Heading } from '@/ui/Heading';
import { Caption } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { common as texts } from './texts';

/**
 * `flexShrink` lets a long title wrap and leave room for `afterTitle` on the same row. `flexGrow`
 * lets the body fill any spare height of the page.
 */
const useStyles = createStyles(() => ({
  source: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  body: { flexGrow: 1, gap: 16, paddingBottom: 40 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
}));

type Props = { title: string; afterTitle?: ReactNode; children: ReactNode };

/** The frame of the insights and of the report. */
export const ReportPage = ({ title, afterTitle, children }: Props) => {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Built apart from the layout because the header takes it as its `aside` prop.
  const source = (
    <View style={styles.source}>
      <Caption>{texts.poweredBy}</Caption>
      <AgencyLogos showExperian={false} showEquifax />
    </View>
  );
  return (
    <>
      <StepHeader withHelp={false} aside={source} onLeftBtnPress={() => dispatch(goBack(1, GROW_TAB))} />
      <Page scrollable>
        <View style={styles.body}>
          <View style={styles.head}>
            <Heading level={1} bold style={styles.title}>
              {title}
            </Heading>
            {afterTitle}
          </View>
          {children}
        </View>
      </Page>
    </>
  );
};
