import fs from 'node:fs';
import path from 'node:path';
import type { Table } from '../../tools/pictures/load';
import { assertUniqueNames, loadTables, outputFolders } from '../../tools/pictures/load';

const filesIn = (folder: string) =>
  fs.readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => path.extname(file));

test.each([
  ['tables', ['.svg', '@3x.png']],
  ['content', ['.svg']],
] as const)('the files on disk are exactly the pictures defined in %s', async (folder, suffixes) => {
  const tables = (await loadTables()).filter((table) => table.folder === folder);
  const names = tables.flatMap(({ pictures }) => Object.keys(pictures));
  const expected = names.flatMap((name) => suffixes.map((suffix) => path.normalize(name + suffix)));
  expect(new Set(filesIn(outputFolders[folder]))).toEqual(new Set(expected));
});

test('no picture is larger than 60 kB', () => {
  const folder = outputFolders.tables;
  expect(filesIn(folder).filter((file) => fs.statSync(path.join(folder, file)).size > 60_000)).toEqual([]);
});

const tableWith = (name: string, picture: string): Table => ({ name, folder: 'tables', pictures: { [picture]: [1, 1, () => ''] } });

test('a name used in two tables is an error', () => {
  expect(() => assertUniqueNames([tableWith('one', 'bell'), tableWith('two', 'Bell')])).toThrow('both one and two');
});
