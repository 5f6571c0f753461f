import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useDisabledBackNavigation } from './useDisabledBackNavigation';

type Routes = { Home: undefined; Outcome: undefined; Refusal: undefined };

const Stack = createStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

const Home = () => <Text>Home</Text>;

function Outcome({ navigation }: StackScreenProps<Routes, 'Outcome'>) {
  const [isStuck, setIsStuck] = useState(true);
  useDisabledBackNavigation(navigation, isStuck);
  return <Text onPress={() => setIsStuck(false)}>Done</Text>;
}

const start = () =>
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Outcome" component={Outcome} />
        <Stack.Screen name="Refusal" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('nobody can go back from a screen until it allows that', async () => {
  await start();
  await act(() => navigation.navigate('Outcome'));
  await act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Outcome');
  await userEvent.press(screen.getByText('Done'));
  await act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
});

test('a screen that forbids going back can be removed while another one lies over it', async () => {
  await start();
  await act(() => navigation.navigate('Outcome'));
  await act(() => navigation.navigate('Refusal'));
  await act(() => navigation.navigate('Home', undefined, { pop: true }));
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
});
