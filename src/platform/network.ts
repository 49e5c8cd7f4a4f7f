import * as Network from 'expo-network';

/** Whether the internet is reachable. If that is unknown, whether there is any connection. */
export const checkIsDeviceConnected = async () => {
  const { isInternetReachable, isConnected } = await Network.getNetworkStateAsync();
  return isInternetReachable ?? isConnected ?? false;
};
