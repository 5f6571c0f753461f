import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { Config } from '@/shared/config/buildConfig';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { logOutRequest } from '@/state/auth/actions';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import type { SettingsItem } from '@/ui/lists/SettingsItem';
import type { settingsMessages } from './messages';
import { useDebitCardRow } from './useDebitCardRow';
import { useOpenBankingRow } from './useOpenBankingRow';

type Row = SettingsItem<keyof typeof settingsMessages>;

const shown = (...rows: (Row | false | undefined)[]) =>
  rows.filter((row) => row !== false && row !== undefined);

const LIMIT_ICONS = {
  [CountryCode.GB]: 'SterlingThinBorder',
  [CountryCode.IE]: null,
  [CountryCode.US]: 'Dollar',
} as const;

const statementsSeen = getViewedSelector(VIEWED_ITEM.ANNUAL_STATEMENT_SCREEN);
const limitSeen = getViewedSelector(VIEWED_ITEM.CREDIT_LIMIT_SCREEN);
const referralSeen = getViewedSelector(VIEWED_ITEM.REFER_A_FRIEND_SCREEN);

/** The rows of My Account, section by section. */
export function useSettingsItems() {
  const dispatch = useDispatch();
  const { countryCode } = useCountry();
  const hasStatements = useLDFlag(BooleanFlag.ANNUAL_STATEMENTS);
  const hasLimitBuilder = useLDFlag(BooleanFlag.LIMIT_BUILDER);
  const hasIcons = useLDFlag(BooleanFlag.ICON_SWITCHER);
  const hasSubscriptions = useLDFlag(BooleanFlag.PAYMENTS_SUBSCRIPTIONS_ENABLED);
  const isTaskListNew = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const areStatementsNew = !useSelector(statementsSeen);
  const isLimitNew = !useSelector(limitSeen);
  const isReferralNew = !useSelector(referralSeen);
  const hasTasks = useOutstandingTasks({ sourceScreen: RouteNames.VARBO_CARD }).tasks.length > 0;
  const taskList = isTaskListNew ? RouteNames.WHATS_LEFT : RouteNames.OUTSTANDING_TASKS;
  const debitCard = useDebitCardRow();
  const openBanking = useOpenBankingRow();

  return {
    accountSettings: shown(
      {
        iconName: 'SinglePerson',
        labelMessageId: 'personalDetails',
        route: RouteNames.PROFILE,
        bottomBorder: true,
        testID: 'settings-item-profile',
      },
      countryCode === CountryCode.GB &&
        hasStatements && {
          iconName: 'Document',
          labelMessageId: 'annualStatements',
          route: RouteNames.ANNUAL_STATEMENT,
          isNew: areStatementsNew,
          testID: 'settings-item-annual-statement',
        },
    ),
    cardAndPrivacy: shown(
      {
        iconName: 'Cog',
        labelMessageId: 'varboCard',
        route: hasTasks ? taskList : RouteNames.VARBO_CARD,
        bottomBorder: true,
        testID: 'settings-item-varbo-card',
      },
      { iconName: 'DoubleCreditCard', ...debitCard, bottomBorder: true, testID: 'settings-item-card' },
      openBanking && {
        iconName: 'SavingBank',
        ...openBanking,
        bottomBorder: true,
        testID: 'settings-item-open-banking',
      },
      hasLimitBuilder && {
        iconName: LIMIT_ICONS[countryCode],
        labelMessageId: 'limit',
        route: RouteNames.CREDIT_LIMIT,
        bottomBorder: true,
        isNew: isLimitNew,
        testID: 'settings-item-limit',
      },
      {
        iconName: 'LockAndKeyhole',
        labelMessageId: 'privacy',
        route: RouteNames.PRIVACY_SETTINGS,
        bottomBorder: true,
        testID: 'settings-item-privacy',
      },
      // On Android the app has only one icon. In a browser this row is shown, as on an iPhone.
      hasIcons &&
        Platform.OS !== 'android' && {
          iconName: 'Edit',
          labelMessageId: 'appIcon',
          route: RouteNames.CHANGE_APP_ICON,
          testID: 'settings-item-change-app-icon',
        },
      countryCode === CountryCode.US &&
        hasSubscriptions && {
          iconName: 'Subscription',
          labelMessageId: 'subscription',
          route: RouteNames.SUBSCRIPTION_DETAILS,
          testID: 'settings-item-subscription',
        },
    ),
    refer: shown({
      iconName: 'Megaphone',
      labelMessageId: 'refer',
      route: RouteNames.REFER_A_FRIEND,
      isNew: isReferralNew,
      testID: 'settings-item-refer',
    }),
    other: shown(
      {
        iconName: 'Logout',
        labelMessageId: 'logout',
        onPress: () => dispatch(logOutRequest()),
        bottomBorder: true,
        testID: 'settings-item-logout',
      },
      Config.IS_TEST_BUILD && {
        iconName: 'Bolt',
        labelMessageId: 'playground',
        route: RouteNames.PLAYGROUND,
        testID: 'settings-item-playground',
      },
    ),
  };
}
