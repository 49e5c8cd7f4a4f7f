import * as Network from 'expo-network';

/** Whether the internet can be reached, or at least some network where the phone doesn't know. */
export const checkIsDeviceConnected = async () => {
  const { isInternetReachable, isConnected } = await Network.getNetworkStateAsync();
  return isInternetReachable ?? isConnected ?? false;
};
