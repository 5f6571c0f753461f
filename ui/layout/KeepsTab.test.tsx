import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { KeepsTab } from './KeepsTab';

const mockTab = { swipeEnabled: true };
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ setOptions: (options: object) => Object.assign(mockTab, options) }),
}));

test.each(['touchEnd', 'touchCancel'])('the tabs can be swiped again after a %s', async (end) => {
  await render(
    <KeepsTab>
      <Text>Filters</Text>
    </KeepsTab>,
  );
  await fireEvent(screen.getByText('Filters'), 'touchStart');
  expect(mockTab.swipeEnabled).toBe(false);
  await fireEvent(screen.getByText('Filters'), end);
  expect(mockTab.swipeEnabled).toBe(true);
});
