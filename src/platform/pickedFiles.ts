import { Directory, Paths } from 'expo-file-system';

/** Deletes the copies of photos and documents that the phone made for uploading them. */
export const deletePickedFiles = (androidPackageName: string) => {
  const folders = [
    new Directory(Paths.cache, 'DocumentPicker'),
    new Directory(Paths.cache, 'ImagePicker'),
    // Here Android's web view keeps the photos that a page takes, as the identity check does.
    new Directory(`file:///storage/emulated/0/Android/data/${androidPackageName}/files`),
  ];
  for (const folder of folders) if (folder.exists) folder.delete();
};
