import Constants from 'expo-constants';

const ID_KEY = 'varbo.deviceId';

function readUniqueId(): string {
  const known = localStorage.getItem(ID_KEY);
  if (known) return known;
  const random = crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(random, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(ID_KEY, id);
  return id;
}

export const deviceInfo = {
  uniqueId: readUniqueId(),
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '',
  model: 'Browser',
  getRegion: (): string | null => new Intl.Locale(navigator.language).region ?? null,
  getAdvertisingId: async (): Promise<string | null> => null,
};
