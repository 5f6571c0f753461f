import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { navigate, navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { StyledText } from '../text/StyledText';
import { BottomSheetModal } from './BottomSheetModal';
import { ModalProvider } from './ModalProvider';
import { useBottomSheetModalBehaviour } from './useBottomSheetModalBehaviour';

const Stack = createStackNavigator();

const dismissed = jest.fn();
const behaviours: Record<string, ReturnType<typeof useBottomSheetModalBehaviour>> = {};

function Sheet({ name }: { name: string }) {
  const behaviour = useBottomSheetModalBehaviour();
  behaviours[name] = behaviour;
  return (
    <BottomSheetModal ref={behaviour.sheetModalRef} onDismiss={() => dismissed(name)}>
      <StyledText>{name}</StyledText>
    </BottomSheetModal>
  );
}

const Home = () => <Sheet name="of a screen" />;
const Elsewhere = () => <StyledText>Elsewhere</StyledText>;

const drawApp = () =>
  render(
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef}>
        <ModalProvider>
          <Stack.Navigator>
            <Stack.Screen name={RouteNames.DASHBOARD} component={Home} />
            <Stack.Screen name={RouteNames.WHY_VARBO} component={Elsewhere} />
          </Stack.Navigator>
          <Sheet name="of the app" />
        </ModalProvider>
      </NavigationContainer>
    </NavigationIndependentTree>,
  );

const open = (name: string) => act(() => behaviours[name]?.handleOpen());
const close = (name: string) => act(() => behaviours[name]?.handleClose());

beforeEach(() => dismissed.mockClear());

test('a sheet stays open beneath another one, and each closing of a sheet is reported to its owner', async () => {
  const pressBack = watchBackButton();
  await drawApp();
  await open('of a screen');
  await open('of the app');
  await pressBack();
  expect(screen.getByText('of a screen')).toBeOnTheScreen();
  expect(dismissed.mock.calls).toEqual([['of the app']]);
  await close('of a screen');
  await close('of a screen');
  await open('of a screen');
  await close('of a screen');
  expect(screen.queryByText('of a screen')).toBeNull();
  expect(dismissed).toHaveBeenCalledTimes(3);
});

test.each(['of a screen', 'of the app'])('the sheet %s closes when another screen opens', async (name) => {
  await drawApp();
  await open(name);
  expect(screen.getByText(name)).toBeOnTheScreen();
  await act(() => navigate(RouteNames.WHY_VARBO));
  expect(screen.queryByText(name)).toBeNull();
  expect(dismissed.mock.calls).toEqual([[name]]);
});
