import type { ReactNode } from 'react';
import { View } from 'react-native';
import { fieldOf, useForm } from '@/core/forms/Form';
import { Error as FormError } from '@/ui/Error';
import { Checkbox } from '@/ui/forms/Checkbox';
import type { Checks } from '../rules';

const Field = fieldOf<Checks>();

/** A checkbox for each label, named by its key, and the error of the enclosing form. */
export const CheckList = ({ labels, children }: { labels: Record<string, string>; children?: ReactNode }) => {
  const { error } = useForm();
  return (
    <View style={{ gap: 20 }}>
      <View>
        {Object.entries(labels).map(([name, label]) => (
          <Field key={name} name={name} control={Checkbox} label={label} />
        ))}
      </View>
      {children}
      {error ? <FormError text={error} hasIcon mb={0} /> : null}
    </View>
  );
};
