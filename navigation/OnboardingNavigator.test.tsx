import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { navigate, navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { render } from '@/testing/render';
import { OnboardingNavigator } from './OnboardingNavigator';

jest.mock('./lazyScreen');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { ONFIDO, ONFIDO_DOCUMENT, ONFIDO_CAMERA_PERMISSION, OUTSTANDING_TASKS } = RouteNames;

test('a double tap on Back closes one page of the identity check, and the next tap another one', async () => {
  const { user } = await render(
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef}>
        <OnboardingNavigator />
      </NavigationContainer>
    </NavigationIndependentTree>,
  );
  const aMoment = () => act(async () => jest.advanceTimersByTime(1000));
  const tapBack = () => user.press(screen.getByRole('button', { name: 'Back' }));
  const inFront = () => navigationRef.getCurrentRoute()?.name;
  await act(() => navigate(OUTSTANDING_TASKS));
  await act(() => navigate(ONFIDO, { screen: ONFIDO_DOCUMENT }));
  await aMoment();
  await act(() => navigate(ONFIDO, { screen: ONFIDO_CAMERA_PERMISSION }));
  await aMoment();

  await tapBack();
  await tapBack();
  expect(inFront()).toBe(ONFIDO_DOCUMENT);
  await aMoment();
  await tapBack();
  expect(inFront()).toBe(OUTSTANDING_TASKS);
});
