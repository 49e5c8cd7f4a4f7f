import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppStore } from '@/core/store';
import { TouchableIcon } from './TouchableIcon';
import type { TouchableIconProps } from './TouchableIcon';

/** Opens the help page and tells it which page it was opened from. */
export const HelpIcon = (props: Partial<TouchableIconProps>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const openHelp = () => {
    const { pathname } = store.getState().router.location;
    dispatch(push('/help', { pathname }));
  };
  return <TouchableIcon label="Help" icon="help" iconSize={22} onPress={openHelp} {...props} />;
};
