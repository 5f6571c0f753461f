import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { render } from '@/testing/render';
import { CarouselScreen } from './CarouselScreen';

const start = jest.fn();
const PAGES = [
  { content: <Text>Is that you?</Text>, button: { title: 'Get started' } },
  { content: <Text>Top tips</Text>, button: { title: 'Start', onPress: start } },
];

function Carousel() {
  const [page, setPage] = useState(0);
  return <CarouselScreen pages={PAGES} currentPage={page} setCurrentPage={setPage} />;
}

test('the current page decides what the button says and does', async () => {
  const { user } = await render(<Carousel />);
  await user.press(screen.getByRole('button', { name: 'Get started' }));
  await fireEvent.scroll(screen.getByTestId('carousel-scrollview'), {
    nativeEvent: { contentOffset: { x: 740, y: 0 }, layoutMeasurement: { width: 750, height: 1000 } },
  });
  await user.press(await screen.findByRole('button', { name: 'Start' }));
  expect(start).toHaveBeenCalledTimes(1);
});
