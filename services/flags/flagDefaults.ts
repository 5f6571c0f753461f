import { CountryCode } from '@/shared/domain/country';
import { BooleanFlag, NumericFlag } from './flagKeys';

/** A default for each country, by its numeric code. Ireland has none, so all flags are off there by default. */
type PerCountry<Value> = { [Country in CountryCode]?: Value };

const inBoth = <Value>(value: Value): PerCountry<Value> => ({
  [CountryCode.GB]: value,
  [CountryCode.US]: value,
});

const ON = inBoth(true);
const OFF = inBoth(false);
const GB_ONLY: PerCountry<boolean> = { [CountryCode.GB]: true, [CountryCode.US]: false };
const US_ONLY: PerCountry<boolean> = { [CountryCode.GB]: false, [CountryCode.US]: true };

/**
 * The values that count where the flag service has none. Until the app has asked the service for the first time, every
 * flag is off, whatever its default.
 */
export const DEFAULT_FLAG_VALUES: Record<BooleanFlag, PerCountry<boolean>> &
  Record<NumericFlag, PerCountry<number>> = {
  [BooleanFlag.ACQUIRER_AND_CARD_EXPIRE_BANNERS]: OFF,
  [BooleanFlag.ADD_TO_WALLET_BANNER]: OFF,
  [BooleanFlag.ANNUAL_STATEMENTS]: OFF,
  [BooleanFlag.ANYWHERE_STOREFRONT_ENABLED]: ON,
  [BooleanFlag.ARKOSE_LOGIN]: ON,
  [BooleanFlag.ARKOSE_REGISTRATION]: ON,
  [BooleanFlag.AUTOBILLING_MASTER_TOGGLE]: OFF,
  [BooleanFlag.CONNECTED_YAPILY_INSTITUTIONS]: OFF,
  [BooleanFlag.CONTINUE_SHOPPING]: OFF,
  [BooleanFlag.CUSTOM_PAYMENTS]: ON,
  [BooleanFlag.DISPLAY_PURCHASE_ID]: OFF,
  [BooleanFlag.ENABLE_PAY_NOW_CVV]: OFF,
  [BooleanFlag.FAC_VERIFICATION_ENABLED]: OFF,
  [BooleanFlag.FORCE_UPDATE]: OFF,
  [BooleanFlag.ICON_SWITCHER]: OFF,
  [BooleanFlag.IN_STORE_STOREFRONT]: OFF,
  [BooleanFlag.LIMIT_BUILDER]: OFF,
  [BooleanFlag.LOAN_SERVICE_PAYMENT_DETAILS_PAGE]: OFF,
  [BooleanFlag.LOG_TOKEN_REFRESH]: OFF,
  [BooleanFlag.LOQATE_VERIFY]: GB_ONLY,
  [BooleanFlag.MAX_REWARDS_TEST]: OFF,
  [BooleanFlag.MOBILE_TEST]: OFF,
  [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: OFF,
  [BooleanFlag.OFFLOAD_DATA_REFETCH]: OFF,
  [BooleanFlag.ONBOARDING_DEBIT_CARD_JOURNEY]: GB_ONLY,
  [BooleanFlag.ONBOARDING_LIMIT_DIAL]: OFF,
  [BooleanFlag.ONBOARDING_OPTIMISATION]: GB_ONLY,
  [BooleanFlag.ONFIDO_STUDIO_ENABLED]: OFF,
  [BooleanFlag.OPEN_BANKING_ENABLED]: OFF,
  [BooleanFlag.OPEN_BANKING_V2]: OFF,
  [BooleanFlag.OUTAGE]: OFF,
  [BooleanFlag.PASSCODE]: OFF,
  [BooleanFlag.PAY_OVER_3_STOREFRONT_TILE]: OFF,
  [BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW]: OFF,
  [BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE]: OFF,
  [BooleanFlag.PAYMENTS_SUBSCRIPTIONS_ENABLED]: OFF,
  [BooleanFlag.PERFORMANCE_REPORTING]: ON,
  [BooleanFlag.PURCHASES_SCREEN_SNOOZE]: OFF,
  [BooleanFlag.RENEW_HEADER_RESET]: OFF,
  [BooleanFlag.RETAILER_PAGE_FILTER_PILLS]: OFF,
  [BooleanFlag.RETAILER_RECOMMENDATIONS]: OFF,
  [BooleanFlag.REWARDS_TEST]: OFF,
  [BooleanFlag.REWARDS_TOGGLE_ENABLED]: US_ONLY,
  [BooleanFlag.SEARCH_RECOMMENDATIONS]: OFF,
  [BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN]: ON,
  [BooleanFlag.SHOP_AGAIN_NO_COMPANY_NAME]: OFF,
  [BooleanFlag.SHOW_CATEGORY_TENANCY_RETAILERS]: OFF,
  [BooleanFlag.SHOW_REFERRAL]: GB_ONLY,
  [BooleanFlag.SHOW_REFERRAL_FRIENDS]: OFF,
  [BooleanFlag.SHOW_RETAILER_CATEGORIES]: OFF,
  [BooleanFlag.SHOW_WALLET_PAY_IN_PAYMENTS_SCREEN]: OFF,
  [BooleanFlag.SNOOZE_ENABLED]: OFF,
  [BooleanFlag.SNOOZE_UNLOCKED_ENABLED]: OFF,
  [BooleanFlag.SNOOZE_WITHOUT_FEE_ALLOWED]: ON,
  [BooleanFlag.STOREFRONT_FILTER_PILLS]: OFF,
  [BooleanFlag.STOREFRONT_RETAILER_FILTER]: OFF,
  [BooleanFlag.STOREFRONT_SEARCH_ROTATING_PLACEHOLDERS]: OFF,
  [BooleanFlag.THREE_DS_ENABLED]: GB_ONLY,
  [BooleanFlag.THREE_DS_PAY_NOW_ENABLED]: OFF,
  [BooleanFlag.UPCOMING_SCREEN_PAY_NOW]: OFF,
  [BooleanFlag.UPCOMING_SCREEN_PAY_NOW_V2]: OFF,
  [BooleanFlag.VOUCHERS]: OFF,
  [BooleanFlag.WEBVIEW_3DS_RELOAD]: OFF,
  [BooleanFlag.VARBO_EXPRESS_ENABLED]: OFF,
  [BooleanFlag.VARBO_EXPRESS_ONBOARDING]: OFF,
  [NumericFlag.MOBILE_LOADING_OVERLAY_WARN_TIMEOUT]: inBoth(10000),
};
