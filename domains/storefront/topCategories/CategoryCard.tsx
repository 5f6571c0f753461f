import { useState } from 'react';
import styled from 'styled-components/native';
import { colors } from '@/shared/theme/colors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { StyledText } from '@/ui/text/StyledText';

interface CategoryCardProps {
  categoryName: string;
  tileImage?: string;
  onPress: () => void;
  testID: string;
}

/** The size of a tile and the gap between two tiles, in points. */
export const ItemDimensions = { width: 105, height: 73, separator: 8 };

/** A kind of shop: its picture, or a plain tile where there is none, over its name. */
export function CategoryCard({ categoryName, tileImage, onPress, testID }: CategoryCardProps) {
  const [failed, setFailed] = useState<string>();
  return (
    <TouchArea onPress={onPress} pressedStyle={PRESSED} testID={testID}>
      {tileImage && tileImage !== failed ? (
        <Tile
          source={{ uri: tileImage }}
          onError={() => setFailed(tileImage)}
          testID="retailer-category-image"
        />
      ) : (
        <Box
          height={ItemDimensions.height}
          borderRadius={8}
          backgroundColor={colors.mossGreen}
          testID={`retailer-category-${categoryName}-image-placeholder`}
        />
      )}
      <StyledText type="Caption" mt="xs" testID={`${testID}-title`}>
        {categoryName}
      </StyledText>
    </TouchArea>
  );
}

const PRESSED = { opacity: 0.8 };

const Tile = styled(RemoteImage)`
  height: ${ItemDimensions.height}px;
  border-radius: 8px;
`;
