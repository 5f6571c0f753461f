import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import * as links from '@/shared/device/openLink';
import { COUNTRY_NUMERIC_TO_DEFAULT_LOCALE, CountryCode } from '@/shared/domain/country';
import { StatuspageStatus } from '@/shared/statuspage/incidents';
import { StatuspageContext } from '@/shared/statuspage/StatuspageProvider';
import { setAppCountry } from '@/state/app/actions';
import { registerEmail } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { SignupScreen } from './SignupScreen';
import { signUpSchema } from './signUpSchema';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const openLink = jest.spyOn(links, 'openLink').mockImplementation();

interface Given {
  country?: CountryCode;
  params?: object;
  wrap?: (screen: ReactElement) => ReactElement;
}

async function showSignUp({ country = CountryCode.GB, params, wrap = (element) => element }: Given = {}) {
  const locale = COUNTRY_NUMERIC_TO_DEFAULT_LOCALE[country];
  const app = await render(wrap(<SignupScreen />), { params, state: { app: { country, locale } } });
  return {
    ...app,
    enter: async (email: string, password: string) => {
      await fireEvent.changeText(screen.getByLabelText('Email'), email);
      await fireEvent.changeText(screen.getByLabelText('Password'), password);
    },
    tick: (name: string | RegExp) => app.user.press(screen.getByRole('checkbox', { name })),
    create: () => app.user.press(screen.getByRole('button', { name: 'Create account' })),
    sent: () => app.actions.filter(registerEmail.start.match).map(({ payload }) => payload),
  };
}

const CONFIRMATION = 'I’ve checked my email is correct';

test.each([
  ['first.last-name_1@shop.example.co.uk', true],
  ['Sam@Example.Com ', true],
  ['sam@example.comx', false],
  ['sam@example.con', false],
  ['sam@example.cmo', false],
  ['sam+shop@example.com', false],
  ['sam..lee@example.com', false],
  ['sam.@example.com', false],
  ['sam@one.two.three.four.com', false],
  ['sam@example.c', false],
  [`${'a'.repeat(60)}!`, false],
])('the address "%s" is accepted: %s', (email, isTaken) => {
  const form = { email, password: 'Secret-12', emailChecked: true, newsletter: false };
  expect(signUpSchema.safeParse(form).success).toBe(isTaken);
});

test('the customer can create an account once the form is complete', async () => {
  const { enter, tick, create, sent } = await showSignUp({ params: { inviteCode: 'FRIEND' } });
  await enter(' Sam@Example.com', 'Secret-12');
  expect(screen.getByRole('button', { name: 'Create account' })).toBeDisabled();
  await tick(CONFIRMATION);
  await create();
  expect(sent()).toEqual([
    {
      emailId: 'sam@example.com',
      password: 'Secret-12',
      termsAndConditions: true,
      newsletter: false,
      inviteCode: 'FRIEND',
      uiToken: '',
    },
  ]);
});

test('an outage of the registration closes the form, a slowdown does not', async () => {
  const during = (status: StatuspageStatus) => (element: ReactElement) => (
    <StatuspageContext
      value={{ app_onboarding: { id: '1', status, name: '', message: '', lastUpdated: new Date() } }}
    >
      {element}
    </StatuspageContext>
  );
  for (const status of [StatuspageStatus.degraded_performance, StatuspageStatus.partial_outage]) {
    const { enter, tick, unmount } = await showSignUp({ wrap: during(status) });
    await enter('sam@example.com', 'Secret-12');
    await tick(CONFIRMATION);
    const button = screen.getByRole('button', { name: 'Create account' });
    if (status === StatuspageStatus.partial_outage) expect(button).toBeDisabled();
    else expect(button).toBeEnabled();
    await unmount();
  }
});

describe('before an account is created,', () => {
  test('an American has to agree to the terms, and can read them and the Patriot Act notice', async () => {
    const { user, enter, tick, sent } = await showSignUp({ country: CountryCode.US });
    await enter('sam@example.com', 'Secret-12');
    await fireEvent(screen.getByLabelText('Password'), 'submitEditing');
    expect(screen.getByRole('alert')).toHaveTextContent(
      'You must read and agree to Varbo’s Terms of use and Privacy Policy.',
    );
    expect(sent()).toEqual([]);

    await user.press(screen.getByRole('link', { name: 'Terms of use' }));
    expect(openLink).toHaveBeenLastCalledWith(expect.stringMatching(/\/us\/terms-of-use\/$/));
    await tick(/authorize us .* to obtain a credit report/);
    expect(screen.queryByRole('alert')).toBeNull();
    await user.press(screen.getByText('US Patriot Act Notice'));
    expect(screen.getByText(/Federal law requires all financial institutions/)).toBeOnTheScreen();
  });

  test('a change of the country takes back the tick, because the box then says something else', async () => {
    const { dispatch, enter, tick } = await showSignUp();
    await enter('sam@example.com', 'Secret-12');
    await tick(CONFIRMATION);
    await act(async () => dispatch(setAppCountry(CountryCode.US)));
    expect(screen.getByRole('checkbox', { name: /you authorize us/ })).not.toBeChecked();
    expect(screen.getByRole('button', { name: 'Create account' })).toBeDisabled();
  });

  test('an Irish customer confirms the email address, and reads no notice', async () => {
    await showSignUp({ country: CountryCode.IE });
    expect(screen.getByRole('checkbox', { name: CONFIRMATION })).toBeVisible();
    expect(screen.queryByText(/By continuing/)).toBeNull();
  });
});

test('analytics is told of presses and errors, always in the default English texts', async () => {
  await initMixpanel(CountryCode.US, 'token');
  const { enter } = await showSignUp({
    country: CountryCode.US,
    params: { screen_name: 'account_creation' },
  });
  await enter('sam@example.com', 'Secret-12');
  clearJournal();
  await fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  const events = told('analytics', 'track').map(([name, properties]) => ({
    name,
    ...(properties as object),
  }));
  expect(events).toMatchObject([
    { name: 'account_creation_create_account', state: 'inactive', screen_name: 'account_creation' },
    {
      name: 'account_creation_create_account_error',
      error_message: 'You must confirm you have checked your email is correct.',
    },
  ]);
});
