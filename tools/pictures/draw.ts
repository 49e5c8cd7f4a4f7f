// npm run pictures [-- part of a name]: draws the table in pictures.ts.
// Browsers get the outlines (NAME.svg), phones the pixels (NAME@3x.png); .expo/pictures.html shows them all.
import fs from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { appFiles } from './app-files.ts';
import { pictures } from './pictures.ts';
import { svg } from './shapes.ts';

const folder = 'src/assets/pictures';
const wanted = process.argv[2] ?? '';

const pixels = async (drawing: string, zoom: number, file: string) => {
  const image = new Resvg(drawing, { fitTo: { mode: 'zoom', value: zoom } }).render().asPng();
  await sharp(image).png({ palette: true, colours: 160, effort: 10 }).toFile(file);
};

const names = Object.keys(pictures).filter((name) => name.includes(wanted));
await Promise.all(
  names.map(async (name) => {
    const [width, height, draw, ground] = pictures[name];
    const drawing = svg(width, height, draw(), ground);
    const file = path.join(folder, name);
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(`${file}.svg`, drawing);
    await pixels(drawing, 3, `${file}@3x.png`);
  }),
);
console.info(`${names.length} pictures`);

if (!wanted) {
  for (const [file, { pixels: width, drawing }] of Object.entries(appFiles)) {
    fs.mkdirSync(path.dirname(file), { recursive: true });
    if (file.endsWith('.svg')) fs.writeFileSync(file, drawing());
    else fs.writeFileSync(file, new Resvg(drawing(), { fitTo: { mode: 'width', value: width } }).render().asPng());
  }
}

const figures = Object.entries(pictures).map(
  ([name, [width, height]]) =>
    `<figure><img src="../${folder}/${name}.svg" width="${width}" height="${height}"><figcaption>${name}</figcaption></figure>`,
);
fs.mkdirSync('.expo', { recursive: true });
fs.writeFileSync(
  '.expo/pictures.html',
  `<!doctype html><title>Pictures</title><style>body{display:flex;flex-wrap:wrap;gap:16px;font:12px sans-serif}figure{margin:0}</style>${figures.join('')}`,
);
