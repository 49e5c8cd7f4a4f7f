import { readdirSync } from 'node:fs';
import { collect, features } from './registry.ts';

test('features.ts lists every module in features/ under its file name', () => {
  const names = readdirSync('sandbox/features').map((file) => file.replace(/\.ts$/, ''));
  expect(Object.keys(features)).toEqual(names.toSorted());
});

test('a key that two features define is an error', () => {
  expect(() => collect('page', () => ({ 'GET bank': true }))).toThrow('"GET bank" of features/');
});
