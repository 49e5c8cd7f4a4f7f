/*
 * Chooses how to show a document from the extension in its name: a link for other apps, a zoomable
 * image, a PDF viewer, or a notice that it can't be previewed. Notice is the shared centred
 * message, and PreviewFailure adds a refresh button to it. The url plays no part in the choice.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { isAndroid } from '@/platform/os';
import { extensionOf, IMAGE_FILE_TYPES } from '@/state/shared/files/fileTypes';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { NewPrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { DocumentLink } from '@/ui/viewers/DocumentLink';
import { PDFViewer } from '@/ui/viewers/PDFViewer';
import { ZoomableImage } from '@/ui/viewers/ZoomableImage';
import { preview as texts } from '../texts';

const useStyles = createStyles(() => ({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
}));

type NoticeProps = { icon?: IconName; text: string; children?: ReactNode };

/**
 * Children turn the icon from grey to the primary colour, which sets a notice with an action apart
 * from a plain one.
 */
export const Notice = ({ icon = 'empty-doc', text, children }: NoticeProps) => (
  <View style={useStyles().notice}>
    <FontIcon name={icon} size={48} color={useTheme()[children ? 'primary' : 'greyLight']} />
    <NewPrimaryText role="alert" align="center">
      {text}
    </NewPrimaryText>
    {children}
  </View>
);

export const PreviewFailure = ({ onRefresh }: { onRefresh: () => unknown }) => (
  <Notice icon="sad" text={texts.problemToLoad}>
    <Button text={texts.refresh} testID="load-failure" shouldGrow={false} onPress={onRefresh} />
  </Notice>
);

export const DocumentViewer = ({ name, url }: { name: string; url: string }) => {
  // The extension keeps its dot and its case: "scan.HEIC" gives ".HEIC", which the pattern below
  // matches through its i flag, while the later checks convert to lower case first. The Android
  // check must stay ahead of the image check, so that these names never reach ZoomableImage there.
  const extension = extensionOf(name);
  // Android's web view can't decode these, but other apps can.
  if (isAndroid && /^\.hei[cf]$/i.test(extension)) return <DocumentLink url={url} title={name} />;
  if (IMAGE_FILE_TYPES.includes(extension.toLowerCase())) return <ZoomableImage src={url} title={name} />;
  if (extension.toLowerCase() === '.pdf') return <PDFViewer url={url} title={name} />;
  return <Notice text={texts.unableToPreview(extension)} />;
};
