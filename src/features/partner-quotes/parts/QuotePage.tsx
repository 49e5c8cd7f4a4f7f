/*
 * Builds the frame that the quote screens share: the partner's header, a scrollable page with an
 * optional title, and an optional footer outside the scrolling part. The card, the overlay and the
 * consent guard used by those screens are here too. SendingOverlay gets its state from useForm, so
 * it has to be rendered inside a Form. AfterConsent reads the flag that ServiceInfo passes along
 * when it pushes the form's path.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useForm } from '@/core/forms/Form';
import { useNavigationState } from '@/core/navigation/query';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { cardFrame, createStyles } from '@/ui/theme';
import { useThemeData } from '../partners';
import type { Consent } from '../partners';
import { HeaderWithIconImage } from './HeaderWithIconImage';
import type { HeaderProps } from './HeaderWithIconImage';

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, gap: 16, paddingVertical: 20 },
  card: {
    gap: 4,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
}));

/**
 * An empty title or footer is left out altogether, so no blank heading or footer bar remains.
 */
type Props = { title?: string; header?: HeaderProps; isWhite?: boolean; children: ReactNode; footer?: ReactNode };

/** A page of a partner's quote flow. */
export const QuotePage = ({ title, header, isWhite, children, footer }: Props) => (
  <StyledKeyboardAvoidingView>
    <HeaderWithIconImage {...header} />
    <Page scrollable whiteBackground={isWhite}>
      <View style={useStyles().content}>
        {title ? (
          <Heading level={1} bold>
            {title}
          </Heading>
        ) : null}
        {children}
      </View>
    </Page>
    {footer ? <PageFooter>{footer}</PageFooter> : null}
  </StyledKeyboardAvoidingView>
);

/**
 * The caller's style comes last and wins over the card's own: a gap of 12 passed in replaces the
 * 4.
 */
export const Panel = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[useStyles().card, style]}>{children}</View>
);

/** Covers the screen while the enclosing form is being sent. */
export const SendingOverlay = () => (useForm().isSubmitting ? <Loader isAbsolute /> : null);

/** A form hands personal data to the partner, so a link to it leads through the consent page. */
export const AfterConsent = ({ children }: { children: ReactNode }) => {
  const { hasConsented } = useNavigationState<Consent>();
  const { infoPagePath } = useThemeData();
  // Without the flag the children are not mounted, so the requests they make on mounting do not
  // start either.
  return hasConsented ? children : <Redirect to={infoPagePath} />;
};
