import { useState } from 'react';
import { View } from 'react-native';
import { openURL } from '@/core/navigation/openUrl';
import { DATE_TIME_DASHED_FORMAT, formatDate } from '@/core/dates';
import { goBack } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useLoad } from '@/core/api/useLoad';
import { getPDF } from '@/state/shared/statuses/actions';
import { Button } from '@/ui/Button';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Caption, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { PDFViewer } from '@/ui/viewers/PDFViewer';
import { report } from '../texts';

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  sheet: {
    flex: 1,
    marginBottom: 20,
    backgroundColor: theme.white,
    boxShadow: '0 2px 12px rgba(26, 16, 84, 0.12)',
  },
  footer: { justifyContent: 'space-between' },
  wrapping: { flexWrap: 'wrap' },
  textBlock: { flexShrink: 1, gap: 4 },
  button: { maxWidth: 140 },
}));

type FooterProps = { text: string; date: string; btnText: string; onDownload: () => void };

const ScreeningReportFooter = ({ text, date, btnText, onDownload }: FooterProps) => {
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  return (
    <PageFooter style={[styles.footer, hasLargeText && styles.wrapping]}>
      <View style={styles.textBlock}>
        <P black>{text}</P>
        <Caption>{date}</Caption>
      </View>
      <Button
        type="secondary"
        height="medium"
        fontSize={14}
        icon="download-alt"
        shouldGrow={false}
        text={btnText}
        onPress={onDownload}
        style={!hasLargeText && styles.button}
      />
    </PageFooter>
  );
};

/** The Leasecard as a PDF report. */
export default function PDFReport() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = useLoad(getPDF);
  const [openedAt] = useState(() => new Date());
  const { url } = useAppSelector((state) => state.statuses.pdfPassportReport);

  const download = () => {
    openURL(url);
    void Analytics.logEvent('overlayDownloadReportDownloadTap');
  };
  return (
    <View style={styles.page}>
      <StepHeader onLeftBtnPress={() => dispatch(goBack())} withHelp={false} />
      <Page>
        {/* If a new report fails to load, fall back to this session's last one. */}
        <Loadable {...page} isKnown={!page.isLoading && url !== ''}>
          <View style={styles.sheet}>
            <PDFViewer
              url={url}
              title={report.title}
              onShown={() => void Analytics.logEvent('overlayDownloadReportShown')}
            />
          </View>
        </Loadable>
      </Page>
      {url !== '' && !page.isLoading && (
        <ScreeningReportFooter
          text={report.title}
          date={formatDate(openedAt, DATE_TIME_DASHED_FORMAT)}
          btnText={CTA.download}
          onDownload={download}
        />
      )}
    </View>
  );
}
