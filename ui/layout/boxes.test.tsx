import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { render } from '@/testing/render';
import { Box } from './Box';
import { LogoBgScreenBox } from './LogoBgScreenBox';
import { ScreenBox } from './ScreenBox';
import { ScrollableBox } from './ScrollableBox';
import { TabBarHeight } from './TabBarHeight';

// The test phone has insets of 47 at the top and 34 at the bottom.
test.each<[string, { element: ReactElement; style: object }]>([
  [
    'the spacing of one side wins over that of its axis, which wins over that of all sides',
    {
      element: <Box testID="box" m="l" mv="s" mt="m" p="l" pb="none" />,
      style: { marginTop: 16, marginBottom: 8, marginLeft: 24, paddingTop: 24, paddingBottom: 0 },
    },
  ],
  [
    '`vertical` wins over `horizontal`, and makes `centered` centre the children from top to bottom',
    {
      element: <Box testID="box" horizontal vertical centered />,
      style: { flexDirection: 'column', justifyContent: 'center' },
    },
  ],
  [
    'a style prop such as `alignItems` wins over a flag such as `centered`',
    {
      element: <Box testID="box" centered alignItems="flex-end" width="50%" gap={4} colorMode="dark" />,
      style: { alignItems: 'flex-end', width: '50%', gap: 4, backgroundColor: '#222222' },
    },
  ],
  [
    "a screen adds the device's inset to its padding",
    {
      element: <ScreenBox testID="box" insetBottomEnabled p="m" />,
      style: { paddingBottom: 50, paddingTop: 16 },
    },
  ],
  [
    "a screen above the tab bar leaves the device's inset at the bottom to the bar",
    {
      element: (
        <TabBarHeight value={91}>
          <ScreenBox testID="box" insetTopEnabled insetBottomEnabled p="m" />
        </TabBarHeight>
      ),
      style: { paddingBottom: 16, paddingTop: 63 },
    },
  ],
  [
    "a screen keeps the device's inset when its padding is set to none",
    {
      element: <ScreenBox testID="box" insetTopEnabled insetBottomEnabled p="m" pb="none" />,
      style: { paddingBottom: 34, paddingTop: 63 },
    },
  ],
  [
    'a logo screen is slate and padded unless told otherwise',
    {
      element: <LogoBgScreenBox testID="box" ph="none" />,
      style: { backgroundColor: '#222222', paddingLeft: 0, paddingBottom: 58 },
    },
  ],
])('%s', async (_rule, { element, style }) => {
  await render(element);
  expect(screen.getByTestId('box')).toHaveStyle(style);
});

test('a scrollable box lets its content grow beyond the screen and keeps its background in place', async () => {
  await render(<ScrollableBox testID="box" expanded colorMode="light" p="m" />);
  const [view] = screen.container.queryAll((element) => element.props.testID === 'box');
  expect(view).toHaveStyle({ backgroundColor: '#FFFFFF' });
  expect(StyleSheet.flatten(view?.props.contentContainerStyle)).toMatchObject({
    flexGrow: 1,
    flexShrink: 0,
    paddingTop: 16,
  });
});
