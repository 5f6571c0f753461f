import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  updatedHomeAddress: {
    id: 'editAddress.preview.updatedHomeAddress',
    defaultMessage: 'Updated home address',
  },
  edit: { id: 'editAddress.preview.edit', defaultMessage: 'Edit' },
  saveAndUpdate: { id: 'editAddress.preview.saveAndUpdate', defaultMessage: 'Save and update' },
  biometricsCancelled: {
    id: 'editAddress.preview.biometricsCancelled',
    defaultMessage: 'Biometric verification is required.',
  },
});
