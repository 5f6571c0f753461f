import { Platform } from 'react-native';

const CLOSED = ['User canceled flow.', 'User exited by manual action.'];

/**
 * What an error of the capture SDK means. On some phones the SDK can't read the result of its own pages although the
 * photos have been sent: that counts as `done`.
 */
export function captureEnd(message: string, hasWorkflow: boolean): 'closed' | 'done' | 'failed' {
  if (CLOSED.includes(message)) return 'closed';
  if (message.includes('Unexpected result Intent')) return 'done';
  const isUnread = message.includes('Unknown result intent');
  return isUnread && hasWorkflow && Platform.OS === 'android' ? 'done' : 'failed';
}
