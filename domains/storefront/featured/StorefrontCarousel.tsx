import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { clipped, moving } from './carouselStyles';
import { pagesFrom } from './pagesFrom';
import { useTurning } from './useTurning';

interface StorefrontCarouselProps<Item> extends Omit<ComponentProps<typeof Box>, 'children'> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** The pages turn by themselves while they are in view. */
  autoPlay: boolean;
}

/** How far the next page and its margin reach into the window, in points, so that the page's edge shows. */
const OVERLAP = 23;

/** Wide pages that turn sideways. After the last one the first follows again. */
export function StorefrontCarousel<Item>({
  data,
  renderItem,
  autoPlay,
  ...box
}: StorefrontCarouselProps<Item>) {
  const { width } = useWindowDimensions();
  const distance = width - OVERLAP;
  const { position, drag, showPage, setIsHeld } = useTurning({
    count: data.length,
    distance,
    autoPlay,
  });

  return (
    <GestureDetector gesture={drag}>
      <Box colorMode="light" onFocus={() => setIsHeld(true)} onBlur={() => setIsHeld(false)} {...box}>
        <Box height={width / 2} style={clipped}>
          {data.map((item, index) => (
            <Page
              // biome-ignore lint/suspicious/noArrayIndexKey: a page keeps its place, whatever it shows.
              key={index}
              index={index}
              count={data.length}
              position={position}
              distance={distance}
              onFocus={() => showPage(index)}
            >
              {renderItem(item)}
            </Page>
          ))}
        </Box>
      </Box>
    </GestureDetector>
  );
}

interface PageProps {
  index: number;
  count: number;
  position: SharedValue<number>;
  distance: number;
  onFocus: () => void;
  children: ReactNode;
}

function Page({ index, count, position, distance, ...page }: PageProps) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: distance * pagesFrom(position.get(), index, count) }],
  }));
  return (
    <AnimatedBox
      position="absolute"
      top="4%"
      left="4%"
      width="92%"
      height="92%"
      style={[moving, place]}
      {...page}
    />
  );
}
