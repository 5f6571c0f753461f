import { defineMessages } from '@/i18n/defineMessages';

export const biometricsMessages = defineMessages({
  enable_touch_id: { id: 'components.biometricsModal.enable_touch_id', defaultMessage: 'Enable Touch ID?' },
  would_you_like_to_enable_touch_id: {
    id: 'components.biometricsModal.would_you_like_to_enable_touch_id',
    defaultMessage: 'Log in quickly and securely with Touch ID.',
  },
  yes_enable_touch_id: {
    id: 'components.biometricsModal.yes_enable_touch_id',
    defaultMessage: 'Enable Touch ID',
  },
  enable_face_id: { id: 'components.biometricsModal.enable_face_id', defaultMessage: 'Enable Face ID?' },
  would_you_like_to_enable_face_id: {
    id: 'components.biometricsModal.would_you_like_to_enable_face_id',
    defaultMessage: 'Log in quickly and securely with Face ID.',
  },
  yes_enable_face_id: {
    id: 'components.biometricsModal.yes_enable_face_id',
    defaultMessage: 'Enable Face ID',
  },
  enable_iris: {
    id: 'components.biometricsModal.enable_iris',
    defaultMessage: 'Enable Iris Authentication?',
  },
  would_you_like_to_enable_iris: {
    id: 'components.biometricsModal.would_you_like_to_enable_iris',
    defaultMessage: 'Log in quickly and securely with Iris Authentication.',
  },
  yes_enable_iris: { id: 'components.biometricsModal.yes_enable_iris', defaultMessage: 'Enable Iris' },
  later: { id: 'components.biometricsModal.later', defaultMessage: 'Not right now' },
});
