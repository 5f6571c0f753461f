import { defineMessages } from '@/i18n/defineMessages';

export const openChatMessages = defineMessages({
  title: { id: 'hooks.useOpenChat.title', defaultMessage: 'Chat with us' },
  chatMessage: { id: 'hooks.useOpenChat.chatMessageUS', defaultMessage: 'Please email us at {email}' },
  emailUs: { id: 'hooks.useOpenChat.emailUs', defaultMessage: 'Email us' },
});
