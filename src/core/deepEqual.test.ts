import { deepEqual } from './deepEqual';

const file = new Blob(['a']);

test.each([
  ['nested values', { a: [1, { b: null }] }, { a: [1, { b: null }] }, true],
  ['the same file', { file }, { file }, true],
  ['the same moment', new Date(1), new Date(1), true],
  ['moments within a second', new Date(1), new Date(2), false],
  ['two maps', new Map([[1, 1]]), new Map([[1, 2]]), false],
  ['a set and an empty object', new Set([1]), {}, false],
  ['an empty array and an empty object', [], {}, false],
])('%s', (_, one, other, isEqual) => expect(deepEqual(one, other)).toBe(isEqual));
