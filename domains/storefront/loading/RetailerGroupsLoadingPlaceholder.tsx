import { useWindowDimensions } from 'react-native';
import { FadeOut } from 'react-native-reanimated';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

/** Stands in for the groups of shops while they are being fetched. */
export function RetailerGroupsLoadingPlaceholder() {
  const { width } = useWindowDimensions();
  return (
    <AnimatedBox colorMode="light" exiting={FadeOut} testID="loading-placeholder-retailer-groups">
      <LoadingPlaceholder height={48} width={width / 1.1} borderRadius={24} />
      <LoadingPlaceholder height={width / 2.05} width={width / 1.1} borderRadius={16} />
      <Box horizontal overflow="hidden">
        <ShopPlaceholder titleWidth={100} nameWidth={180} />
        <ShopPlaceholder titleWidth={140} nameWidth={110} />
      </Box>
    </AnimatedBox>
  );
}

const ShopPlaceholder = ({ titleWidth, nameWidth }: { titleWidth: number; nameWidth: number }) => (
  <Box>
    <LoadingPlaceholder height={25} width={titleWidth} />
    <LoadingPlaceholder height={150} width={180} borderRadius={16} mv="xs" />
    <LoadingPlaceholder height={20} width={nameWidth} mv="xs" />
  </Box>
);
