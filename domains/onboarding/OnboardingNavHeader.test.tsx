import type { StackHeaderProps } from '@react-navigation/stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Text } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { navigationRef } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { setAppCountry } from '@/state/app/actions';
import { render } from '@/testing/render';
import { OnboardingNavHeader } from './OnboardingNavHeader';
import { OnboardingContext, OnboardingProvider } from './OnboardingProvider';

const goBack = jest.spyOn(navigationRef, 'goBack').mockImplementation();

beforeEach(async () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  await initMixpanel(CountryCode.GB, 'token');
  clearJournal();
});

function Screen({ name }: { name: RouteName }) {
  const { setCurrentStage } = useContext(OnboardingContext);
  return <Text onPress={() => setCurrentStage(5, name)}>Last but one</Text>;
}

/** The last of these routes is in front, and was opened from the one before it. */
function journey(...names: RouteName[]) {
  const routes = [RouteNames.WELCOME_TO_VARBO, ...names].map((name) => ({ key: name, name }));
  const name = names.at(-1) ?? RouteNames.WELCOME_TO_VARBO;
  const header = { route: { key: name, name }, navigation: { getState: () => ({ routes }) }, back: {} };
  return (
    <OnboardingProvider>
      <OnboardingNavHeader key={name} {...(header as StackHeaderProps)} />
      <Screen name={name} />
    </OnboardingProvider>
  );
}
const events = () => told('analytics', 'track').map(([name]) => name);
const backButton = () => screen.queryByRole('button', { name: 'Back' });
const progress = () => screen.queryByRole('progressbar')?.props['aria-valuenow'];

test('the back button shows where a customer may go back, and each press is tracked with its screen', async () => {
  const { user, rerender } = await render(journey(RouteNames.SIGN_IN));
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(events()).toEqual(['sign_in_back', 'sign_in_back_button_pressed']);

  await rerender(journey(RouteNames.ADDRESS_SEARCH));
  await user.press(screen.getByRole('button', { name: 'Back' }));
  const inApplication = expect.objectContaining({ sub_feature: 'add_personal_details' });
  expect(told('analytics', 'track')).toContainEqual(['address_lookup_back', inApplication]);

  await rerender(journey(RouteNames.ACCOUNT_SETUP));
  expect(backButton()).toBeNull();
  await rerender(journey(RouteNames.AGREEMENT_SIGNATURE));
  expect(backButton()).toBeVisible();
  await rerender(journey(RouteNames.OUTSTANDING_TASKS, RouteNames.ONFIDO));
  expect(backButton()).toBeVisible();
});

test('the progress bar stays where a screen has moved it, also on screens that have no stage of their own', async () => {
  const state = { flags: { [BooleanFlag.ONBOARDING_OPTIMISATION]: true } };
  const { user, rerender } = await render(journey(RouteNames.PERSONAL_DETAILS), { state });
  expect(screen.getByRole('progressbar').props).toMatchObject({ 'aria-valuenow': 2, 'aria-valuemax': 6 });
  await user.press(screen.getByText('Last but one'));
  expect(progress()).toBe(5);
  await rerender(journey(RouteNames.PERSONAL_DETAILS, RouteNames.SOCIAL_SECURITY));
  expect(progress()).toBe(5);
  await rerender(journey(RouteNames.GET_STARTED));
  expect(progress()).toBe(1);
  await rerender(journey(RouteNames.PERSONAL_DETAILS));
  expect(progress()).toBe(5);
});

test('a tap on the flag changes the country, on the screens that show a flag', async () => {
  const { user, actions, rerender } = await render(journey(RouteNames.SIGN_UP));
  await user.press(screen.getByRole('button', { name: 'Circle GB Flag' }));
  await fireEvent(screen.getByTestId('country-picker-picker'), 'valueChange', CountryCode.US);
  expect(actions).toContainEqual(setAppCountry(CountryCode.US));
  expect(told('analytics', 'track')).toContainEqual(['change_country', { id: 'GB' }]);
  expect(screen.getByRole('button', { name: 'Circle US Flag', hidden: true })).toBeTruthy();

  await rerender(journey(RouteNames.GET_STARTED));
  expect(screen.queryByTestId('nav-header-country-picker-btn')).toBeNull();
});

test('the welcome screen has no header', async () => {
  await render(journey());
  expect(screen.getByText('Last but one')).toBeVisible();
  expect(backButton()).toBeNull();
  expect(screen.queryByRole('progressbar')).toBeNull();
});
