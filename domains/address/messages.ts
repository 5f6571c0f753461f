import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'edit'
  | 'searchTitle'
  | 'manualTitle'
  | 'placeholder'
  | 'activePlaceholder'
  | 'numAddressedFound'
  | 'enterAddressManually'
>({
  edit: { id: 'components.v4.LoqateAddress.edit', defaultMessage: 'Edit' },
  searchTitle: { id: 'addressNavigator.search.title', defaultMessage: 'Address search' },
  manualTitle: { id: 'addressNavigator.manual.title', defaultMessage: 'Manual address' },
  placeholder: { id: 'onboarding.address.search.placeholder', defaultMessage: 'Search for home address' },
  activePlaceholder: {
    id: 'onboarding.address.search.activePlaceholder',
    defaultMessage: 'Start typing address',
  },
  numAddressedFound: {
    id: 'onboarding.address.search.numAddressedFound',
    defaultMessage: '{number} addresses found',
  },
  enterAddressManually: {
    id: 'onboarding.address.search.enterAddressManually',
    defaultMessage: 'Enter address manually',
  },
});
