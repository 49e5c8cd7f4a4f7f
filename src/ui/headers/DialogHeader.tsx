import type { Action } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import { StatusBar, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import type { Thunk } from '@/core/store';
import { constants } from '@/core/theme';
import { createStyles } from '@/ui/theme';
import { HeaderBar } from './HeaderBar';

type Creator = () => Action | Thunk<unknown>;

type Options<Handler> = {
  /** Shows the back link. */
  goBack?: Handler;
  /** Shows the close link. */
  onClose?: Handler;
  title?: string;
  /** Removes the bottom border. */
  withoutBorder?: boolean;
};

type DialogHeaderProps = {
  title: string;
  options: Options<unknown>;
  goBack?: () => unknown;
  onClose?: () => unknown;
  /** Called when the close link is pressed. */
  onCloseLogEvent?: () => void;
  withHelpIcon?: boolean;
};

const useStyles = createStyles((theme) => ({
  bar: { zIndex: 1, paddingTop: constants.statusbarHeight, backgroundColor: theme.white },
  page: { flex: 1 },
}));

/** The header of pages that open over the main tabs. */
export const DialogHeader = ({ title, options, goBack, onClose, onCloseLogEvent, withHelpIcon }: DialogHeaderProps) => {
  const close = () => {
    onClose?.();
    onCloseLogEvent?.();
  };
  return (
    <View style={useStyles().bar}>
      <StatusBar barStyle="dark-content" />
      <HeaderBar
        title={title}
        titleTestID="header-title"
        back={options.goBack ? { onPress: () => goBack?.(), testID: 'header-back-button' } : undefined}
        close={options.onClose ? { onPress: close, testID: 'header-close-button' } : undefined}
        hasHelp={withHelpIcon}
        hasLine={!options.withoutBorder}
      />
    </View>
  );
};

type ConnectedProps = Omit<DialogHeaderProps, 'options' | 'goBack' | 'onClose'> & { options: Options<Creator> };

/** `DialogHeader` whose links dispatch actions: `options={{ goBack, onClose: () => push('/home') }}`. */
export const ConnectedDialogHeader = ({ options, ...props }: ConnectedProps) => {
  const dispatch = useAppDispatch();
  const bind = (creator?: Creator) => creator && (() => dispatch(creator() as Action));
  return <DialogHeader {...props} options={options} goBack={bind(options.goBack)} onClose={bind(options.onClose)} />;
};

type ScreenOptions = Options<Creator> & Pick<DialogHeaderProps, 'withHelpIcon' | 'onCloseLogEvent'>;

/** Adds a header to a screen. The parent passes the title as `pageTitle`. */
export const withDialogHeader = <Props extends object>(Screen: ComponentType<Props>, options: ScreenOptions = {}) => {
  const { withHelpIcon, onCloseLogEvent } = options;
  const ScreenWithHeader = ({ pageTitle, ...props }: Props & { pageTitle: string }) => {
    // The React Compiler breaks components that are created inside a function.
    'use no memo';
    return (
      <View style={useStyles().page}>
        <ConnectedDialogHeader
          title={pageTitle || options.title || ''}
          options={options}
          withHelpIcon={withHelpIcon}
          onCloseLogEvent={onCloseLogEvent}
        />
        <Screen {...(props as unknown as Props)} />
      </View>
    );
  };
  return ScreenWithHeader;
};
