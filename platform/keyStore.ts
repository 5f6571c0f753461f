/** The device's own key store. */
export { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
