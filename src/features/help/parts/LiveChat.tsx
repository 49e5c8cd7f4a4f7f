import { useState } from 'react';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { createStyles, useTheme } from '@/ui/theme';
import { WebPage } from '@/ui/web/WebPage';
import { helpCentre as texts } from '../texts';

type Props = { url: string; onStart?: () => void };

const useStyles = createStyles((theme) => ({
  launcher: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: theme.primary,
    boxShadow: `0 4px 12px ${theme.shadowColor02}`,
  },
}));

/** Opens the help desk's chat page: from a button on phones, from a floating one in the browser. */
export const LiveChat = ({ url, onStart }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    onStart?.();
    setOpen(true);
  };
  return (
    <>
      {isWeb ? (
        <TouchableIcon
          label={texts.liveChat}
          icon="chat-fill"
          iconSize={24}
          iconColor={theme.white}
          style={styles.launcher}
          onPress={open}
        />
      ) : (
        <Button text={texts.liveChat} icon="chat-fill" onPress={open} />
      )}
      <FullpageDialog
        isVisible={isOpen}
        pageTitle={texts.liveChat}
        onClose={() => setOpen(false)}
        scrollEnabled={false}
        withoutPaddingTop
        withoutBottomPadding
        withoutHorizontalPadding
        content={<WebPage url={url} title={texts.liveChat} />}
      />
    </>
  );
};
