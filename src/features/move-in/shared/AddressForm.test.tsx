/*
 * Checks which fields re-render while typing in `AddressForm`, by wrapping `FieldFrame` so that
 * each render records its label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { FieldFrame as Frame } from '@/ui/forms/FieldFrame';
import { inStore } from '@/ui/testing/inStore';
import { AddressForm } from './AddressForm';

/**
 * The `mock` prefix is what lets the hoisted `jest.mock` factory refer to this variable.
 */
const mockDrawn: (string | undefined)[] = [];

jest.mock('@/ui/forms/FieldFrame', () => {
  const actual = jest.requireActual<{ FieldFrame: typeof Frame }>('@/ui/forms/FieldFrame');
  const FieldFrame = (props: ComponentProps<typeof Frame>) => {
    mockDrawn.push(props.label);
    return actual.FieldFrame(props);
  };
  return { ...actual, FieldFrame };
});

test('a keystroke re-renders one field, although the whole address is validated', async () => {
  await render(<AddressForm />, { wrapper: inStore().wrapper });
  const town = await screen.findByLabelText('Town / City');
  await fireEvent.changeText(town, 'L');
  expect(mockDrawn).toContain('Postcode');
  // Drops the renders of mounting and of the first keystroke. Emptied in place, because the mock
  // keeps pushing to this same array.
  mockDrawn.length = 0;
  await fireEvent.changeText(town, 'Le');
  expect(mockDrawn).toEqual(['Town / City']);
});
