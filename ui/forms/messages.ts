import { defineMessages } from '@/i18n/defineMessages';

export const searchInputMessages = defineMessages({
  placeholder: { id: 'components.searchInput.placeholder', defaultMessage: 'Start typing your store...' },
});

export const dropdownPickerMessages = defineMessages({
  done: { id: 'components.dropdownPicker.done', defaultMessage: 'Done' },
});
