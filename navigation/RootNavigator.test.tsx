import { NavigationContainer } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { navigate, navigationRef } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { render } from '@/testing/render';
import { RootNavigator } from './RootNavigator';
import { Scene } from './scene';

test('x', async () => {
  const { user } = await render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <RootNavigator scene={Scene.APP} />
    </NavigationContainer>,
  );
  await user.press(screen.getByTestId('purchases-tab-button'));
  screen.debug();
});
