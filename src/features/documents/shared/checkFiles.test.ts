/*
 * Runs `checkFiles` on a table of picks, each with the names it should accept and the messages it
 * should return. Every case starts with "old.pdf" already listed.
 */
import type { PickedFile } from '@/state/fileUpload';
import { DEFAULT_ACCEPTED_TYPES, MAX_DOCUMENT_SIZE } from '@/state/shared/files/fileTypes';
import { checkFiles } from './checkFiles';

/**
 * With "old.pdf" listed, a maximum of 3 leaves room for two files, so the third of a pick is
 * refused.
 */
const limits = { accept: DEFAULT_ACCEPTED_TYPES, maxFileNumber: 3, maxSize: MAX_DOCUMENT_SIZE.bytes };
/**
 * Having a `file` is what allows a rename. In the Safari case the first photo keeps "image.jpg",
 * the entry without a `file` is refused as its duplicate, and the last photo becomes "image
 * 2.jpg".
 */
const photo = { name: 'image.jpg', file: new Blob() };

test.each<[string, PickedFile[], string[], string[]]>([
  [
    'one byte too large',
    [
      { name: 'a.pdf', size: 50_000_000 },
      { name: 'b.pdf', size: 50_000_001 },
    ],
    ['a.pdf'],
    ['This file is too big: \nb.pdf'],
  ],
  ['empty', [{ name: 'a.pdf', size: 0 }, { name: 'b.pdf' }], ['b.pdf'], ["An empty file can't be uploaded: \na.pdf"]],
  [
    'of a wrong type',
    [{ name: 'a.exe' }, { name: 'b.HEIC', mimeType: '' }, { name: 'scan', mimeType: 'application/pdf' }],
    ['b.HEIC', 'scan'],
    ["This type of file can't be uploaded: \na.exe"],
  ],
  [
    'a duplicate',
    [{ name: 'old.pdf' }, { name: 'a.pdf' }, { name: 'a.pdf' }, { name: 'b.pdf' }],
    ['a.pdf', 'b.pdf'],
    ['That file(s) was duplicated -  old.pdf,a.pdf'],
  ],
  [
    'a duplicate, unless Safari has named it',
    [photo, { name: 'image.jpg' }, photo],
    ['image.jpg', 'image 2.jpg'],
    ['That file(s) was duplicated -  image.jpg'],
  ],
  [
    'one too many',
    [{ name: 'a.pdf' }, { name: 'b.pdf' }, { name: 'c.pdf' }],
    ['a.pdf', 'b.pdf'],
    ['It is forbidden to add more than  3  files.\nc.pdf'],
  ],
])('refuses a file that is %s, and accepts the others', (_, picked, names, messages) => {
  const result = checkFiles(picked, ['old.pdf'], limits);
  expect(result.accepted.map(({ name }) => name)).toEqual(names);
  expect(result.messages).toEqual(messages);
});
