import type { FormElementProps } from './FormElement';

// The children keep their place in the parent's flex layout.
const noBox = { display: 'contents' } as const;

/** Groups the fields for autofill and password managers. `submitForm` does the submitting, never the browser. */
export const FormElement = ({ name, children }: FormElementProps) => (
  <form name={name} method="post" noValidate onSubmit={(event) => event.preventDefault()} style={noBox}>
    {children}
  </form>
);
