import { Platform } from 'react-native';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { sum } from '@/sandbox/money';
import { PASSWORD } from '@/sandbox/people/people';
import { owing } from '@/sandbox/purchases/purchase';
import { findCustomer } from '@/sandbox/state';

/** The system that the app runs on. Jest runs this file once for each of the two. */
declare const SYSTEM: 'android' | 'ios';

const ELLA = 'ella@varbo.example';
const PASSCODE = '0258';

// The first journey waits until the whole app is compiled. No retries: time is simulated, so they would end the same.
jest.setTimeout(600_000);
jest.retryTimes(0);

test(`the app believes that it runs on ${SYSTEM}, and loads that system's own files`, () => {
  expect(Platform.OS).toBe(SYSTEM);
  expect(require.resolve('../platform/cameraPermission').endsWith('.android.ts')).toBe(SYSTEM === 'android');
});

describe(`on ${SYSTEM} a customer signs in, and`, () => {
  let phone: typeof import('@/testing/phone');
  const ella = () => findCustomer(phone.backEnd.state, ELLA);

  beforeEach(async () => {
    jest.resetModules();
    phone = await import('@/testing/phone');
    await phone.start();
    await phone.tap('Sign In');
    await phone.fill('Email', ELLA);
    await phone.fill('Password', PASSWORD);
    await phone.tap('Log in');
    await phone.fill('Digit 1 of 6', ONE_TIME_CODE);
    await phone.tap('Verify and Proceed');
    await phone.see(phone.TABS.Shop);
  });

  afterEach(() => phone.switchOff());

  test('looks into each tab, then signs out', async () => {
    for (const [tab, words] of Object.entries(phone.TABS)) {
      await phone.tap(tab, 'tab');
      await phone.see(words);
    }
    await phone.tap('My Account', 'tab');
    await phone.tap('Log out');
    await phone.see('Two ways to pay with Varbo.');
    expect(phone.tabsOnScreen()).toEqual([]);
  });

  test('enables her card, and finds it again', async () => {
    await phone.tap('Varbo Anywhere');
    await phone.tap(/In-store/);
    await phone.tap('Continue');
    await phone.tap(/Pay over 6 weeks/);
    await phone.tap('Continue');
    await phone.tap('Enable card');
    await phone.see(/^5390/);
    expect(ella()?.unlock).toMatchObject({ channel: 'INSTORE', product: 'payIn4Over6w25dwn' });
    await phone.tap('Close');
    await phone.tap(/^Card is enabled to Pay over 6 weeks at Anywhere/);
    await phone.see(/^5390/);
  });

  test('pays an instalment, once', async () => {
    const owed = () => sum(ella()?.purchases.map(owing) ?? []);
    const before = owed();
    await phone.tap('Purchases', 'tab');
    await phone.tap(/^Spokeshire/);
    await phone.tap('Make a payment');
    await phone.tap(/^Pay the next instalment/, 'radio');
    await phone.tap('Continue');
    await phone.fill('CVV', '123');
    await phone.tap('Pay now');
    await phone.see(/Thank you for your payment of £37.49/);
    await phone.tap('Done');
    expect(phone.said()).toContain('Thank you for your payment of £37.49');
    expect(before - owed()).toBe(37_49);
  });

  test('gets in only with her passcode after the whole app has been mounted again', async () => {
    const enter = async (digits: string) => {
      for (const digit of digits) await phone.tap(digit);
    };
    await phone.mountAgain();
    await phone.see('Create a passcode');
    expect(phone.views().at(-1)).toBe('create_passcode');
    await enter(PASSCODE);
    await phone.see('Confirm passcode');
    await enter(PASSCODE);
    await phone.tap('Done');
    await phone.see(phone.TABS.Shop);

    await phone.mountAgain();
    await phone.see('Enter your passcode');
    await enter('1111');
    await phone.see('Wrong passcode, try again');
    expect(phone.tabsOnScreen()).toEqual([]);
    await enter(PASSCODE);
    expect(phone.said()).toContain('Wrong passcode, try again');
    await phone.see(phone.TABS.Shop);

    await phone.tapNotification();
    await phone.see(phone.TABS.Purchases);
  });
});
