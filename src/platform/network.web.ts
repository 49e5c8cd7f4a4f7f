export const checkIsDeviceConnected = async () => navigator.onLine;
