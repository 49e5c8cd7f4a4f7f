import type { Control, Me } from './api.ts';
import { features } from './registry.ts';
import type { World } from './world.ts';

/** The controls of all features. */
export const controls = Object.entries(features).flatMap(([feature, module]) =>
  Object.entries(module.controls ?? {}).map(([key, control]) => ({ ...control, feature, name: `${feature}.${key}` })),
);

export const applies = (control: Control, me: Me, world: World) => control.appliesTo?.(me, world.now(), world) ?? true;

/** Runs a control for a renter. Returns the reason if it can't. */
export const runControl = (world: World, email: string, name: string): string | undefined => {
  const me = world.renter(email);
  const control = controls.find((one) => one.name === name);
  if (!me) return `Nobody here has the e-mail address ${email}.`;
  if (!control) return `There is no control "${name}".`;
  if (!applies(control, me, world)) return `"${control.label}" doesn't apply to ${email} right now.`;
  control.run(me, world.now(), world);
  return undefined;
};
