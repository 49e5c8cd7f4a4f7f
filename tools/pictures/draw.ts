// npm run pictures [-- table]: draws all tables, or only one ("home", "content/grow"). Unchanged files are left alone.
// Browsers get NAME.svg, phones NAME@3x.png; .expo/pictures.html shows them all.
import fs from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { appFiles } from './app-files.ts';
import type { Table } from './load.ts';
import { loadTables, outputFolders } from './load.ts';
import { svg } from './shapes.ts';

const PHONE_SCALE = 3;

/**
 * Compares bytes, with text taken as UTF-8. A file that doesn't exist counts as out of date.
 */
const isUpToDate = (file: string, content: string | Buffer) =>
  fs.existsSync(file) && fs.readFileSync(file).equals(Buffer.from(content));

const writeIfChanged = (file: string, content: string | Buffer) => {
  if (isUpToDate(file, content)) return;
  fs.mkdirSync(path.dirname(file), { recursive: true });
  fs.writeFileSync(file, content);
  console.info(`Wrote ${file}`);
};

/**
 * A 260 × 115 drawing becomes 780 × 345 pixels. The palette of at most 160 colours keeps the file
 * small.
 */
const toPng = (drawing: string) => {
  const image = new Resvg(drawing, { fitTo: { mode: 'zoom', value: PHONE_SCALE } }).render().asPng();
  return sharp(image).png({ palette: true, colours: 160, effort: 10 }).toBuffer();
};

const drawTable = async ({ folder, pictures }: Table) => {
  for (const [name, [width, height, draw, background]] of Object.entries(pictures)) {
    const drawing = svg(width, height, draw(), background);
    const file = path.join(outputFolders[folder], name);
    // The SVG decides whether the PNG is stale: rasterising is slow, and its bytes can differ between machines.
    const isStale = !isUpToDate(`${file}.svg`, drawing) || !fs.existsSync(`${file}@3x.png`);
    // The PNG has to be written before the SVG. If rasterising fails, the old SVG stays on disk
    // and the next run still sees the picture as stale; the other way round, an outdated PNG would
    // pass as current. Pictures outside `tables` get an SVG only.
    if (folder === 'tables' && isStale) writeIfChanged(`${file}@3x.png`, await toPng(drawing));
    writeIfChanged(`${file}.svg`, drawing);
  }
};

const drawAppFiles = () => {
  // An SVG scales by itself, so `pixels` counts only for the PNGs: a 40-unit drawing at 1024 is
  // enlarged 25.6 times.
  for (const [file, { pixels, drawing }] of Object.entries(appFiles)) {
    if (file.endsWith('.svg')) writeIfChanged(file, drawing());
    else writeIfChanged(file, new Resvg(drawing(), { fitTo: { mode: 'width', value: pixels } }).render().asPng());
  }
};

const contactSheet = (tables: Table[]) => {
  const sections = tables.map(({ name: table, folder, pictures }) => {
    // The image paths climb one folder because the page itself is written to `.expo`.
    const figures = Object.entries(pictures).map(
      ([name, [width, height]]) =>
        `<figure><img src="../${outputFolders[folder]}/${name}.svg" width="${width}" height="${height}">` +
        `<figcaption>${name} (${width} × ${height})</figcaption></figure>`,
    );
    return `<h2>${table}</h2>${figures.join('')}`;
  });
  const style =
    'body{display:flex;flex-wrap:wrap;gap:16px;font:12px sans-serif;background:#ddd}figure{margin:0}h2{width:100%}';
  return `<!doctype html><meta charset="utf-8"><title>Pictures</title><style>${style}</style>${sections.join('')}`;
};

const tables = await loadTables();
const wanted = process.argv[2];
/**
 * `content/grow` matches by its full name, and `grow` also matches any table whose name ends in
 * `/grow`, so one argument may select several.
 */
const selected = wanted ? tables.filter(({ name }) => name === wanted || name.endsWith(`/${wanted}`)) : tables;
if (!selected.length) {
  console.error(`There is no table "${wanted}". Choose one of: ${tables.map(({ name }) => name).join(', ')}.`);
  process.exit(1);
}

// The tables are drawn concurrently. If one fails, the script stops here, before the app files and
// the contact sheet.
await Promise.all(selected.map(drawTable));
if (!wanted) drawAppFiles();
// Takes all tables, not just the selected ones, so that drawing one table doesn't drop the others
// from the page.
writeIfChanged('.expo/pictures.html', contactSheet(tables));
console.info(`Up to date: ${selected.map(({ name }) => name).join(', ')}`);
