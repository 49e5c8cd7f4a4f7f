import type { StyleProp, ViewStyle } from 'react-native';
import { Heading } from '@/ui/Heading';
import { HelpIcon } from '@/ui/HelpIcon';
import { TopBarTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { HeaderContent, LeftLink, LeftLinkNew, RightLink } from './HeaderUtils';

type Link = { onPress: () => unknown; testID: string };

type HeaderBarProps = {
  title?: string;
  titleTestID?: string;
  /** Font size of the title. */
  titleFS?: number;
  back?: Link;
  /** Uses a large back icon. */
  hasLargeBack?: boolean;
  close?: Link;
  hasHelp?: boolean;
  /** Adds a bottom border. */
  hasLine?: boolean;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  // Grows with a long title or a large font scale.
  bar: { minHeight: 57, paddingVertical: 6, borderBottomWidth: 1, borderBottomColor: 'transparent' },
  line: { borderBottomColor: theme.divider },
  // Equal on both sides, so that the title stays centred and clear of the links.
  title: { flex: 1, minWidth: 0, marginHorizontal: 56 },
  besideHelp: { marginHorizontal: 82 },
  help: { position: 'absolute', right: 10, bottom: 0, height: '100%', zIndex: 1 },
  beforeClose: { right: 45 },
}));

/** The content of all headers: back, title, help and close, each optional. */
export const HeaderBar = (props: HeaderBarProps) => {
  const { title, titleTestID, titleFS, back, hasLargeBack, close, hasHelp, hasLine, style } = props;
  const styles = useStyles();
  const BackLink = hasLargeBack ? LeftLinkNew : LeftLink;
  return (
    <HeaderContent style={[styles.bar, hasLine && styles.line, style]}>
      {back && <BackLink iconName={hasLargeBack ? 'keyboard_arrow_right' : 'arrow_forward'} {...back} />}
      {title ? (
        <Heading
          level={1}
          as={TopBarTitle}
          fs={titleFS}
          testID={titleTestID}
          style={[styles.title, hasHelp && styles.besideHelp]}
        >
          {title}
        </Heading>
      ) : null}
      {hasHelp && <HelpIcon ph={6} style={[styles.help, close && styles.beforeClose]} />}
      {close && <RightLink iconName="bigclose" smallPaddings={hasHelp} {...close} />}
    </HeaderContent>
  );
};
