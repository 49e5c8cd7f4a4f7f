import type { MouseEvent } from 'react';
import { View } from 'react-native';
import type { ChoiceProps } from './Choice';

const around = { display: 'flex', position: 'relative', flexDirection: 'column', width: '100%' } as const;

// It draws nothing but the mark of the focus, around the whole choice.
const bare = { appearance: 'none', position: 'absolute', inset: 0, margin: 0, cursor: 'inherit' } as const;

/** A link among the words is only a link. */
const spareLinks = (event: MouseEvent) => {
  if ((event.target as Element).closest('a, [role="link"], button, [role="button"]')) event.preventDefault();
};

/** The browser's own control lies behind the choice: so arrow keys and the space bar work as everywhere. */
export const Choice = ({ kind, isChosen, onPress, label, group, disabled, isBusy, ...view }: ChoiceProps) => {
  const { accessible: _accessible, ...rest } = view;
  return (
    // oxlint-disable-next-line jsx-a11y/label-has-associated-control
    <label onClickCapture={spareLinks} style={{ ...around, cursor: disabled ? 'default' : 'pointer' }}>
      <input
        type={kind}
        name={group}
        checked={isChosen}
        onChange={onPress}
        disabled={disabled}
        aria-label={label}
        aria-busy={isBusy}
        style={bare}
      />
      <View {...rest} />
    </label>
  );
};
