import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { Platform } from 'react-native';
import { shareSheet } from '@/platform/shareSheet';
import { ddWarn } from '@/services/logging';

/** Lets the customer send the link to somebody. On Android it becomes a part of the message. */
export async function shareLink(link: string, message?: string, title?: string): Promise<void> {
  impactAsync(ImpactFeedbackStyle.Heavy);
  const opening =
    Platform.OS === 'android'
      ? shareSheet.open({ message: message ? `${message}\n${link}` : link, title })
      : shareSheet.open({ message, url: link }, { subject: title });
  await opening.catch((error) => ddWarn('Share link failed', { error, link }));
}
