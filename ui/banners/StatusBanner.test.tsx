import { act, screen } from '@testing-library/react-native';
import type { SwipeableProps } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { type StatuspageIncident, StatuspageStatus } from '@/shared/statuspage/incidents';
import { StatuspageContext } from '@/shared/statuspage/StatuspageProvider';
import { render } from '@/testing/render';
import { StatusBanner } from './StatusBanner';

// Draws every banner as if it had been swiped open.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ children, renderRightActions }: SwipeableProps) =>
    jest
      .requireActual<typeof import('react')>('react')
      .createElement(
        'View',
        {},
        renderRightActions?.({ get: () => 1 } as never, null as never, { openRight() {} } as never),
        children,
      ),
}));

const incident: StatuspageIncident = {
  id: 'planned',
  status: StatuspageStatus.scheduled,
  name: 'Planned maintenance',
  message: 'On Sunday night',
  lastUpdated: new Date(Date.now() - 15 * 60_000),
};
const during = (app: StatuspageIncident | null) => (
  <StatuspageContext value={{ app }}>
    <StatusBanner componentKey="app" />
  </StatuspageContext>
);

test('a banner for planned maintenance can be dismissed, but one for an outage cannot', async () => {
  jest.useFakeTimers();
  const { user, rerender } = await render(during(null));
  expect(screen.queryByText('Planned maintenance')).toBeNull();
  await rerender(during(incident));
  expect(screen.getByText('Last updated 15 minutes')).toBeOnTheScreen();
  await user.press(screen.getByTestId('banner-dismiss'));
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Planned maintenance')).toBeNull();

  await rerender(
    during({ ...incident, id: 'outage', name: 'Outage', status: StatuspageStatus.major_outage }),
  );
  expect(screen.getByText('Outage')).toBeVisible();
  expect(screen.queryByTestId('banner-dismiss')).toBeNull();
  jest.useRealTimers();
});
