import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { ImagePickerResult } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';
import { isAndroid, isIos } from './os';

type Rationale = Parameters<typeof PermissionsAndroid.request>[1];

/** Whether the camera may be used; asks if needed. Browsers ask by themselves. */
export const requestCameraPermission = async (rationale?: Rationale) => {
  if (isIos) return (await requestCameraPermissionsAsync()).granted;
  if (!isAndroid) return true;
  const { CAMERA } = PermissionsAndroid.PERMISSIONS;
  if (await PermissionsAndroid.check(CAMERA)) return true;
  return (await PermissionsAndroid.request(CAMERA, rationale)) === PermissionsAndroid.RESULTS.GRANTED;
};

export type PhotoResult = ImagePickerResult;

export const launchCamera = () => launchCameraAsync({ mediaTypes: ['images'] });

export const launchPhotoLibrary = (selectionLimit: number) =>
  launchImageLibraryAsync({ mediaTypes: ['images'], allowsMultipleSelection: selectionLimit > 1, selectionLimit });

/** Resolves to an empty list when cancelled. */
export const chooseFiles = async (accept: readonly string[], multiple: boolean) => {
  // The chooser takes media types on every platform, iOS included.
  const { assets } = await getDocumentAsync({ type: accept.filter((type) => type.includes('/')), multiple });
  return (assets ?? []).map(({ name, uri, mimeType, size, file }) => ({ name, uri, mimeType, size, file }));
};
