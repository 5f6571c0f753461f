/** The messages that Americans read in their own spelling. All others keep the British one. */
export const RESPELT = [
  'components.paymentsCalendar.noUpcomingInstalments',
  'components.upcomingPayments.instalment',
  'components.upcomingPayments.overdueInstalments',
  'components.upcomingPayments.progress',
  'components.upcomingPayments.selectInstalmentsToPay',
  'limitSplit.paragraphOne',
  'liveChatReminder.modal.content.IDVRequiredBulletTwo',
  'liveChatReminder.modal.titles.overdue',
  'merchant.autoBilling.disableForAllNewPreview',
  'merchant.autoBilling.enableForAllNewPreview',
  'merchant.autoBilling.listItem1',
  'merchant.autoBilling.listItem1Disabled',
  'merchant.autoBillingV1.canIChangeDescription',
  'merchant.autoBillingV1.howDoInstalmentPaymentsWork',
  'merchant.autoBillingV1.ifAutoBillingIsDisabledDescription',
  'merchant.autoBillingV1.ifAutoBillingIsEnabledDescription',
  'merchant.components.payOver3MonthsTab.payFractionNow',
  'merchant.components.paymentChartUS.split',
  'onboarding.debitCardEducation.payIn4Description',
  'onboarding.productAssignment.APRDescription',
  'paymentDetails.autoBillingInfoModal.updatePreference',
  'paymentDetails.autoBillingInfoModalV1.canIChangeDescription',
  'paymentDetails.autoBillingInfoModalV1.howAutoBillingWorksDescription',
  'paymentDetails.autoBillingModal.pleaseNote',
  'paymentDetails.autoBillingModal.pleaseNoteEnabling',
  'paymentDetails.payDrawer.drawerBody.payMultiple.paySelectedPeriod',
  'paymentDetails.payDrawer.drawerBody.paySingle.payNextInstalment',
  'paymentDetails.snoozeBottomSheet.snoozeNextInstalment',
  'paymentDetails.snoozeBottomSheetBody.snoozeWithoutFeeSuccess',
  'paymentDetails.snoozeNextInstalment',
  'paymentDetails.weHaveRefundedPartAmount',
  'paymentHelp.cantAffordTitle',
  'paymentHelp.disputeTitle',
  'paymentHelp.fraudTitle',
  'purchase.ecj.payOver3MonthsTab.description',
  'purchase.ecj.payOver6WeeksTab.description',
  'purchase.ecj.payment.details.section.payOverSixDescription',
  'purchase.ecj.payment.details.section.payOverThreeDescription',
  'settings.autoBilling.listItem1',
  'settings.autoBilling.listItem1Disabled',
  'settings.learnMoreModal.howDoesItWork',
  'settings.learnMoreModal.uponCheckout',
  'varbo.express.payment.approval.screen.dontRecogniseTransaction',
];

const spellings = { nstalment: 'nstallment', uthorise: 'uthorize', icence: 'icense', ecognise: 'ecognize' };

const respell = (text) =>
  Object.entries(spellings).reduce(
    (result, [british, american]) => result.replaceAll(british, american),
    text,
  );

/** Picks the messages of `RESPELT` from the given texts, and puts them into American spelling. */
export const inAmericanSpelling = (texts) =>
  Object.fromEntries(RESPELT.map((id) => [id, respell(texts[id])]));
