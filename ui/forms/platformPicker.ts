import { Platform } from 'react-native';
import { AndroidPicker } from './AndroidPicker';
import { IosPicker } from './IosPicker';

export const PlatformPicker = Platform.OS === 'android' ? AndroidPicker : IosPicker;
