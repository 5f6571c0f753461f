import { defineMessages } from '@/i18n/defineMessages';

export const voucherMessages = defineMessages({
  voucherCodes: {
    id: 'merchant.components.vouchedCodesSection.voucherCodes',
    defaultMessage: 'Voucher codes',
  },
  copied: { id: 'merchant.components.voucherCode.copied', defaultMessage: 'Copied successfully!' },
  offerTermsTitle: {
    id: 'merchant.components.voucherCode.offerTermsTitle',
    defaultMessage: 'Offer terms',
  },
});

export const readMoreMessages = defineMessages({
  toggleTitle: { id: 'ReadMoreExpandable.toggleTitle', defaultMessage: 'Read {title}' },
});
