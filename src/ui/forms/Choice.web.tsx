import type { MouseEvent } from 'react';
import { View } from 'react-native';
import type { ChoiceProps } from './Choice';

const around = { display: 'flex', position: 'relative', flexDirection: 'column', width: '100%' } as const;

// Invisible except for its focus ring, which surrounds the whole choice.
const bare = { appearance: 'none', position: 'absolute', inset: 0, margin: 0, cursor: 'inherit' } as const;

/** Clicking a link in the label must not toggle the choice. */
const spareLinks = (event: MouseEvent) => {
  if ((event.target as Element).closest('a, [role="link"], button, [role="button"]')) event.preventDefault();
};

/** Puts a native input behind the content, so that the arrow keys and space bar work as usual. */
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
