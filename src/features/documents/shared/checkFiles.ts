import { fileUploader } from '@/core/texts/fileUploader';
import type { PickedFile } from '@/state/fileUpload';
import { mimeTypeOf } from '@/state/shared/files/fileTypes';

export type FileLimits = { accept: readonly string[]; maxFileNumber: number; maxSize: number };

const { errors } = fileUploader;

const lines = (names: string[]) => names.map((name) => `\n${name}`).join(',');

/** Safari names each photo that it takes "image.jpg". A later one gets the next free number. */
const withFreeName = (file: PickedFile, names: Set<string>) => {
  if (!file.file || file.name !== 'image.jpg') return file;
  let name = file.name;
  for (let number = 2; names.has(name); number += 1) name = `image ${number}.jpg`;
  return { ...file, name };
};

/** Sorts a pick into the files to upload and one message for each reason why others were refused. */
export const checkFiles = (picked: PickedFile[], listedNames: string[], limits: FileLimits) => {
  const { accept, maxFileNumber, maxSize } = limits;
  const names = new Set(listedNames);
  const accepted: PickedFile[] = [];
  const [tooBig, empty, wrongType, tooMany, duplicates]: string[][] = [[], [], [], [], []];
  for (const one of picked) {
    const file = withFreeName(one, names);
    if ((file.size ?? 0) > maxSize) tooBig.push(file.name);
    else if (file.size === 0) empty.push(file.name);
    // `accept` is only a hint to the chooser, and the photo library ignores it.
    else if (!accept.includes(mimeTypeOf(file))) wrongType.push(file.name);
    else if (names.has(file.name)) duplicates.push(file.name);
    else if (listedNames.length + accepted.length >= maxFileNumber) tooMany.push(file.name);
    else {
      names.add(file.name);
      accepted.push(file);
    }
  }
  const refusals: [string[], string][] = [
    [tooBig, `${tooBig.length > 1 ? errors.filesTooBig : errors.fileTooBig} ${lines(tooBig)}`],
    [empty, `${errors.fileEmpty} ${lines(empty)}`],
    [wrongType, `${errors.wrongType} ${lines(wrongType)}`],
    [tooMany, `${errors.aLotFilesStart} ${maxFileNumber} ${errors.aLotFilesEnd}${lines(tooMany)}`],
    [duplicates, `${errors.fileDuplicate} ${duplicates.join(',')}`],
  ];
  return { accepted, messages: refusals.flatMap(([refused, message]) => (refused.length ? [message] : [])) };
};
