import { defineMessages } from '@/i18n/defineMessages';

export const welcomeMessages = defineMessages({
  title: { id: 'onfido.welcome.firstPage.title', defaultMessage: 'Is that you?' },
  line1: {
    id: 'onfido.welcome.firstPage.line1',
    defaultMessage: 'Before you can spend, we need to check your identity.',
  },
  line2: {
    id: 'onfido.welcome.firstPage.line2',
    defaultMessage:
      'It’s super quick, we’ll let you know via email when done. Then, over 5000 stores await...',
  },
  getStarted: { id: 'onfido.welcome.firstPage.firstPageButtonTitle', defaultMessage: 'Get started' },
  tips: { id: 'onfido.welcome.secondPage.title', defaultMessage: 'Top tips' },
  partner: {
    id: 'onfido.welcome.secondPage.secondPageSubheader',
    defaultMessage: 'The next screen connects you to our verification partner, Onfido.',
  },
  start: { id: 'onfido.welcome.secondPage.secondPageButtonTitle', defaultMessage: 'Start Verification' },
  consent: {
    id: 'onfido.welcome.onfidoPolicyConsent',
    defaultMessage:
      'By continuing to use this service, you agree that you have read, understood and accept the {onfidoFacialScanPolicy}, {privacyPolicy} and {terms}.',
  },
  scanPolicy: { id: 'onfido.welcome.onfidoFacialScanPolicy', defaultMessage: 'Onfido Facial Scan Policy' },
  privacyPolicy: { id: 'onfido.welcome.privacyPolicy', defaultMessage: 'Varbo Privacy Policy' },
  terms: { id: 'onfido.welcome.terms', defaultMessage: 'Terms of Service' },
});

export const documentMessages = defineMessages({
  title: { id: 'onboarding.onfido.document.title', defaultMessage: 'Verify your identity' },
  description: {
    id: 'onboarding.onfido.document.description',
    defaultMessage:
      'Varbo is a regulated financial company, so we need to verify our customers’ identities. Choose which ID you’d like to verify with our partner Onfido.',
  },
  passport: { id: 'onboarding.onfido.document.typePassport', defaultMessage: 'Passport' },
  driversLicense: { id: 'onboarding.onfido.document.typeDriversLicense', defaultMessage: 'Drivers license' },
  idCard: { id: 'onboarding.onfido.document.typeIdCard', defaultMessage: 'Identity card' },
  disclaimer: {
    id: 'onboarding.onfido.document.disclaimer',
    defaultMessage:
      'By continuing to use this service, you agree that you have read, understood and accept the {onfidoFacialScanPolicy}, {varboPrivacyPolicy} and {termsOfService}.',
  },
  scanPolicy: {
    id: 'onboarding.onfido.document.onfidoFacialScanPolicy',
    defaultMessage: 'Onfido Facial Scan Policy',
  },
  privacyPolicy: {
    id: 'onboarding.onfido.document.varboPrivacyPolicy',
    defaultMessage: 'Varbo Privacy Policy',
  },
  terms: { id: 'onboarding.onfido.document.termsOfService', defaultMessage: 'Terms of Service' },
});

export const cameraMessages = defineMessages({
  title: { id: 'onfido.cameraPermission.title', defaultMessage: 'Camera access required' },
  line1: {
    id: 'onfido.cameraPermission.line1',
    defaultMessage: 'To verify your identity we need you to take pictures of your ID and a selfie.',
  },
  line2: {
    id: 'onfido.cameraPermission.line2',
    defaultMessage: 'Open your device settings and toggle on camera access to Varbo',
  },
  openSettings: { id: 'onfido.cameraPermission.openSettings', defaultMessage: 'Open Settings' },
  cancel: { id: 'onfido.cameraPermission.cancel', defaultMessage: 'Maybe later' },
});

export const holdingMessages = defineMessages({
  title: { id: 'onfido.holding.title', defaultMessage: "Don't leave yet" },
  line1: {
    id: 'onfido.holding.line1',
    defaultMessage:
      'Please do not navigate away or refresh this page. Bear with us as we process your license. This could take up to 20 seconds.',
  },
});

export const successMessages = defineMessages({
  title: { id: 'onfido.success.title', defaultMessage: "That's great" },
  line1: {
    id: 'onfido.success.line1',
    defaultMessage:
      'We are currently verifying your ID, until we have this, you will not be able to make a purchase with Varbo.',
  },
  line2: {
    id: 'onfido.success.line2',
    defaultMessage: 'We will email you once your ID has been verified.',
  },
  back: { id: 'onfido.success.back', defaultMessage: 'Back' },
});

export const errorMessages = defineMessages({
  somethingWentWrong: { id: 'onfido.error.somethingWentWrong', defaultMessage: 'Oops, something went wrong' },
  titleDocument: { id: 'onfido.error.titleDocument', defaultMessage: "That doesn't look right" },
  line1Document: {
    id: 'onfido.error.line1Document',
    defaultMessage: "That doesn't look like a {countryName} {docType}.",
  },
  line2Document: {
    id: 'onfido.error.line2Document',
    defaultMessage: 'Please upload again making sure to use a valid {countryName} {docType}.',
  },
  titleGeneric: { id: 'onfido.error.titleGeneric', defaultMessage: 'Something’s not right' },
  line1Generic: {
    id: 'onfido.error.line1Generic',
    defaultMessage: 'Something doesn’t look right with the license that you uploaded. Please try again.',
  },
  uploadAgain: { id: 'onfido.error.uploadAgain', defaultMessage: 'Upload license again' },
  passport: { id: 'onfido.error.passport', defaultMessage: 'passport' },
  passportShort: { id: 'onfido.error.passportShort', defaultMessage: 'passport' },
  drivingLicense: { id: 'onfido.error.drivingLicense', defaultMessage: 'driving license' },
  drivingLicenseShort: { id: 'onfido.error.drivingLicenseShort', defaultMessage: 'license' },
  idCard: { id: 'onfido.error.idCard', defaultMessage: 'identity card' },
  idCardShort: { id: 'onfido.error.idCardShort', defaultMessage: 'ID' },
});

export const tipMessages = defineMessages({
  firstTryLine1: {
    id: 'onfido.components.firstTryLine1',
    defaultMessage: 'Avoid glare or any blur on the ID',
  },
  firstTryLine2: {
    id: 'onfido.components.firstTryLine2',
    defaultMessage: 'Include all 4 corners of your ID doc and the photo page',
  },
  firstTryLine3: {
    id: 'onfido.components.firstTryLine3',
    defaultMessage: 'Put your passport or driving licence on a solid background',
  },
  firstTryLine4: {
    id: 'onfido.components.firstTryLine4',
    defaultMessage: 'Take the selfie in a well lit area',
  },
  secondTryLine1: { id: 'onfido.components.secondTryLine1', defaultMessage: 'Avoid glare or any blur' },
  secondTryLine2: {
    id: 'onfido.components.secondTryLine2',
    defaultMessage: 'Include all 4 corners of your license and the photo page',
  },
  secondTryLine3: {
    id: 'onfido.components.secondTryLine3',
    defaultMessage: 'Make sure to use a valid U.S driving license',
  },
  secondTryLine4: {
    id: 'onfido.components.secondTryLine4',
    defaultMessage: 'Ensure you’re in a well lit room; using flash increases chance of glare.',
  },
});
