import { defineMessages } from '@/i18n/defineMessages';

export const bannerMessages = defineMessages({
  voucherFound: {
    id: 'purchases.components.voucherFoundBanner.voucherFound',
    defaultMessage: '{quantity} Voucher{plural} found',
  },
});

export const drawerMessages = defineMessages({
  title: { id: 'merchant.components.voucherDrawer.title', defaultMessage: '{companyName} Vouchers' },
  subTitle: {
    id: 'merchant.components.voucherDrawer.subTitle',
    defaultMessage: 'Select a voucher or enable card to skip',
  },
  endDate: { id: 'merchant.components.voucherDrawer.endDate', defaultMessage: 'Expires: {endDate}' },
  offerTermsTitle: {
    id: 'merchant.components.voucherDrawer.offerTermsTitle',
    defaultMessage: 'Offer terms',
  },
  enableCard: { id: 'merchant.components.voucherDrawer.enableCard', defaultMessage: 'Enable card' },
});

export const interstitialMessages = defineMessages({
  codeCopied: { id: 'merchant.retailerInterstitial.codeCopied', defaultMessage: 'Code copied!' },
  pasteAtCheckout: {
    id: 'merchant.retailerInterstitial.pasteAtCheckout',
    defaultMessage: 'Paste code at checkout.',
  },
});
