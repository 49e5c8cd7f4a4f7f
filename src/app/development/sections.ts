import type { Section } from './section';
import { cards } from './sections/cards';
import { controls } from './sections/controls';
import { dialogs } from './sections/dialogs';
import { forms } from './sections/forms';
import { headers } from './sections/headers';
import { leasecard } from './sections/leasecard';
import { lists } from './sections/lists';
import { pages } from './sections/pages';
import { reminders } from './sections/reminders';
import { slides } from './sections/slides';
import { wizards } from './sections/wizards';

/** Whoever draws something new adds its section here, under the name that stands in the address. */
export const sections: Record<string, Section> = {
  headers,
  pages,
  controls,
  lists,
  dialogs,
  forms,
  cards,
  slides,
  wizards,
  leasecard,
  reminders,
};
