import type { ImageSourcePropType } from 'react-native';

type Image = ImageSourcePropType;

export const appIcon: Image = require('@/shared/assets/img/app-icon.png');
export const appIconPride: Image = require('@/shared/assets/img/app-icon-pride.png');
export const appleLogo: Image = require('@/shared/assets/img/apple-logo.png');
export const googleLogo: Image = require('@/shared/assets/img/google-logo.png');
export const samsungPay: Image = require('@/shared/assets/img/samsung-pay.png');
export const masterCard: Image = require('@/shared/assets/img/master-card.png');
export const visaCard: Image = require('@/shared/assets/img/visa-card.png');
export const splashScreenGradient: Image = require('@/shared/assets/img/splash-screen-gradient.png');
export const switchImage: Image = require('@/shared/assets/img/switch.png');
export const unlock: Image = require('@/shared/assets/img/unlock.png');
export const wallet: Image = require('@/shared/assets/img/wallet.png');
export const welcomeBackground: Image = require('@/shared/assets/img/welcome-background.png');
export const varboCardPlaceholder: Image = require('@/shared/assets/img/varbo-card-placeholder/img.png');
export const varboHealthFaqBackground: Image = require('@/shared/assets/img/varbo-health-faq-background.png');
