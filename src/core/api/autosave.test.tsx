import { act, renderHook } from '@testing-library/react-native';
import { inStore } from '@/ui/testing/inStore';
import { useAutosave } from './autosave';
import { settle } from '../testing/backEnd';

type Save = { name: string; resolve: () => void; reject: (failure: unknown) => void };

const open = async () => {
  const begun: Save[] = [];
  const save = (name: string) => () =>
    new Promise<void>((resolve, reject) => {
      begun.push({ name, resolve, reject });
    });
  const { result, unmount } = await renderHook(() => useAutosave(), { wrapper: inStore().wrapper });
  return { ...result.current, begun, save, unmount };
};

const names = (saves: Save[]) => saves.map(({ name }) => name);

test('saves run in sequence, and finish waits for all of them', async () => {
  const { later, finish, begun, save } = await open();
  later('rent', save('rent'));
  const first = finish();
  await settle();
  later('town', save('old town'));
  later('town', save('new town'));
  const ended = jest.fn();
  const others = [finish().then(ended), finish().then(ended)];
  await settle();
  expect(names(begun)).toEqual(['rent']);
  begun[0].resolve();
  await settle();
  expect(names(begun)).toEqual(['rent', 'new town']);
  expect(ended).not.toHaveBeenCalled();
  begun[1].resolve();
  await Promise.all([first, ...others]);
});

test('a failed save fails the submission and is retried; unmounting saves immediately', async () => {
  const { later, finish, begun, save, unmount } = await open();
  later('rent', save('rent'));
  const outcome = finish().catch((failure: unknown) => failure);
  await settle();
  begun[0].reject({ error: { message: 'No' } });
  expect(await outcome).toEqual({ error: { message: 'No' } });
  await act(async () => unmount());
  await settle();
  expect(names(begun)).toEqual(['rent', 'rent']);
  begun[1].resolve();
});
