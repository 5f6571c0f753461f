import { act, screen } from '@testing-library/react-native';
import { Config } from '@/shared/config/buildConfig';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchPromoInfo, setSplashScreenHidden } from '@/state/app/actions';
import { render } from '@/testing/render';
import { WelcomeToVarboScreen } from './WelcomeToVarboScreen';

test('a guest is told of both ways to pay and goes on to sign in or up', async () => {
  const { user, navigation } = await render(<WelcomeToVarboScreen />);
  expect(screen.getByText('Pay over 6 weeks')).toBeVisible();
  expect(screen.getByText('up to 2% back')).toBeVisible();
  expect(screen.queryByText('Playground')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Sign In' }));
  expect(navigation.navigate).toHaveBeenLastCalledWith(RouteNames.SIGN_IN);
  await user.press(screen.getByRole('button', { name: 'Get Started' }));
  expect(navigation.navigate).toHaveBeenLastCalledWith(RouteNames.SIGN_UP);
});

test('the rate shows once the back end has answered, or has failed to', async () => {
  const { dispatch } = await render(<WelcomeToVarboScreen />);
  await act(async () => dispatch(fetchPromoInfo.start()));
  expect(screen.getByText(/back$/)).not.toBeVisible();
  await act(async () => dispatch(fetchPromoInfo.error()));
  expect(screen.getByText('up to 2% back')).toBeVisible();
  await act(async () => dispatch(fetchPromoInfo.success({ rewardsPercentage: 5 })));
  expect(screen.getByText('up to 5% back')).toBeVisible();
});

test('a test build has a button to the playground, and a mark that disappears with the splash screen', async () => {
  const replaced = jest.replaceProperty(Config, 'IS_TEST_BUILD', true);
  const { user, navigation, dispatch } = await render(<WelcomeToVarboScreen />);
  expect(screen.getByTestId('splash-screen-indicator')).toBeTruthy();
  await act(async () => dispatch(setSplashScreenHidden(true)));
  expect(screen.queryByTestId('splash-screen-indicator')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Playground' }));
  expect(navigation.navigate).toHaveBeenCalledWith(RouteNames.PLAYGROUND);
  replaced.restore();
});
