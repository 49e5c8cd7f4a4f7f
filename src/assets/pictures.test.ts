import fs from 'node:fs';
import path from 'node:path';
import { pictures } from '../../tools/pictures/pictures';

const folder = path.join(__dirname, 'pictures');
const files = fs.readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => path.extname(file));
const names = Object.keys(pictures);

test('every picture is drawn for browsers and phones, and nothing else lies there', () => {
  expect(files.toSorted()).toEqual(names.flatMap((name) => [`${name}.svg`, `${name}@3x.png`]).toSorted());
});

test('no picture is heavy', () => {
  expect(files.filter((file) => fs.statSync(path.join(folder, file)).size > 60_000)).toEqual([]);
});

test('the list of pictures is whole, so that whoever needs one finds it', () => {
  const list = fs.readFileSync(path.join(__dirname, 'README.md'), 'utf8');
  expect(names.filter((name) => !list.includes(`\`${name}\``))).toEqual([]);
});
