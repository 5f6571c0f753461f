import type { UserSetting } from '../../state/settings/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import { json, refuse } from '../http/answers.ts';
import { flag, oneOf, readBody } from '../http/readBody.ts';
import type { Customer } from './customer.ts';

const YES_OR_NO = ['true', 'false'];
const WAYS_TO_PAY = ['VARBO_NOW', 'BNPL'];

const VALUES: Record<UserSetting['settingName'], string[]> = {
  BOOST_ENABLED: YES_OR_NO,
  AUTO_BILLING_ENABLED: YES_OR_NO,
  APPLY_REWARDS_DEFAULT: YES_OR_NO,
  PURCHASE_TYPE_ADVANCED_SETTINGS_VISIBLE: YES_OR_NO,
  DEFAULT_PURCHASE_TYPE: WAYS_TO_PAY,
  ONLINE_PURCHASE_TYPE_DEFAULT: WAYS_TO_PAY,
  IN_STORE_PURCHASE_TYPE_DEFAULT: WAYS_TO_PAY,
  DEFAULT_WALLET_PURCHASE_TYPE: WAYS_TO_PAY,
};
const NAMES = Object.keys(VALUES) as UserSetting['settingName'][];

export const settingRoutes = forCustomer({
  'GET /customer-api/v3/setting': ({ settings }) => json(settings),

  'GET /customer-api/v3/setting/{name}': ({ settings }, { params }) => {
    const name = params.name?.toUpperCase().replaceAll('-', '_');
    const setting = settings.find(({ settingName }) => settingName === name);
    return setting ? json(setting) : refuse(404, 'unknown-setting', 'There is no such setting');
  },

  'POST /customer-api/v3/setting': (customer, { body, now }) => {
    const { settingName } = readBody(body, { settingName: oneOf(...NAMES) });
    const given = readBody(body, { value: oneOf(...VALUES[settingName]), requiresPrompt: flag });
    const setting = { settingName, ...given, modifiedDate: now };
    return changed(keepSetting(customer, setting), json(setting));
  },
});

function keepSetting(customer: Customer, setting: UserSetting): Customer {
  const isNew = !customer.settings.some(({ settingName }) => settingName === setting.settingName);
  const settings = customer.settings.map((each) =>
    each.settingName === setting.settingName ? setting : each,
  );
  return { ...customer, settings: isNew ? [...settings, setting] : settings };
}
