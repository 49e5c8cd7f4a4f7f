import { readdirSync } from 'node:fs';
import type { Pictures } from './picture.ts';

/** The folders that hold tables, and where their pictures are written. */
export const outputFolders = { tables: 'src/assets/pictures', content: 'sandbox/content' };

export type Table = { name: string; folder: keyof typeof outputFolders; pictures: Pictures };

/** Names are unique across both folders, because the sandbox serves both under `/content`. */
export const assertUniqueNames = (tables: Table[]) => {
  const owners = new Map<string, string>();
  for (const table of tables) {
    for (const name of Object.keys(table.pictures)) {
      // macOS and Windows ignore case in file names.
      const owner = owners.get(name.toLowerCase());
      if (owner) throw new Error(`The picture "${name}" is defined in both ${owner} and ${table.name}.`);
      owners.set(name.toLowerCase(), table.name);
    }
  }
};

const loadFolder = (folder: Table['folder']) =>
  readdirSync(`tools/pictures/${folder}`)
    .filter((file) => file.endsWith('.ts'))
    .map(async (file): Promise<Table> => {
      const name = `${folder}/${file.slice(0, -'.ts'.length)}`;
      const { pictures } = (await import(`./${name}.ts`)) as { pictures?: Pictures };
      if (!pictures) throw new Error(`tools/pictures/${name}.ts must export \`pictures\`.`);
      return { name, folder, pictures };
    });

/** Loads every file in `tables/` and `content/`. */
export const loadTables = async () => {
  const tables = await Promise.all([...loadFolder('tables'), ...loadFolder('content')]);
  assertUniqueNames(tables);
  return tables;
};
