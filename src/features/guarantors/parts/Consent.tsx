import { LongShield } from '@/ui/Shield';
import { Checkbox, CheckboxLabel } from '@/ui/forms/Checkbox';
import type { CheckboxProps } from '@/ui/forms/Checkbox';

/** A consent checkbox, small enough for a footer. */
export const Consent = ({ text, ...control }: Pick<CheckboxProps, 'input' | 'meta'> & { text: string }) => (
  <>
    <Checkbox
      {...control}
      label={<CheckboxLabel style={{ fontSize: 13, lineHeight: 17 }}>{text}</CheckboxLabel>}
      labelBefore={false}
      noBorder
      paddingVertical={8}
    />
    <LongShield />
  </>
);
