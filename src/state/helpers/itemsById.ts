/** Records by their id, and the ids in the order of the back end's list. */
export type ItemsById<Item> = { byId: Record<string, Item>; allIds: string[] };

/** Merges an item into the one with the same id, or appends it. */
export const upsertItem = <Item extends { id: string }>(
  { byId, allIds }: ItemsById<Item>,
  item: Item,
): ItemsById<Item> => ({
  byId: { ...byId, [item.id]: { ...byId[item.id], ...item } },
  allIds: allIds.includes(item.id) ? allIds : [...allIds, item.id],
});

export const withoutItem = <Item>({ byId, allIds }: ItemsById<Item>, id: string): ItemsById<Item> => ({
  byId: Object.fromEntries(Object.entries(byId).filter(([key]) => key !== id)),
  allIds: allIds.filter((key) => key !== id),
});

export const toItemsById = <Item extends { id: string }>(items: Item[]): ItemsById<Item> => ({
  byId: Object.fromEntries(items.map((item) => [item.id, item])),
  allIds: items.map(({ id }) => id),
});

export const listOf = <Item>({ byId, allIds }: ItemsById<Item>) => allIds.map((id) => byId[id]);
