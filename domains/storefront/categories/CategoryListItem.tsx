import { useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { RetailerCategory } from '@/shared/domain/retailerRecords';
import { spacing } from '@/shared/theme/spacing';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { ListItem } from '@/ui/lists/ListItem';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { StyledText } from '@/ui/text/StyledText';
import { FadingBox } from '../FadingBox';
import { messages } from './messages';

interface CategoryListItemProps {
  item: RetailerCategory;
  onClick: (categoryName: string, isSubcategory?: boolean) => void;
}

/** A category leads to its shops. One with subcategories unfolds first. */
export function CategoryListItem({ item, onClick }: CategoryListItemProps) {
  const { formatMessage } = useIntl();
  const [isUnfolded, setUnfolded] = useState(false);
  const [height, setHeight] = useState(0);
  const { name, tileImage, subcategories = [] } = item;
  const unfolds = subcategories.length > 0;

  return (
    <>
      <ListItem
        fullWidth
        bottomBorder
        leftOffset={spacing.values.m}
        labelContainerProps={LABEL}
        labelItem={
          <>
            <Frame>
              <Tile source={{ uri: tileImage }} testID="retailer-category-image" />
            </Frame>
            <StyledText expanded>{name}</StyledText>
          </>
        }
        rightItem={unfolds ? <Chevron isUp={isUnfolded} /> : undefined}
        aria-expanded={unfolds ? isUnfolded : undefined}
        onPress={() => (unfolds ? setUnfolded(!isUnfolded) : onClick(name))}
        testID={`category-list-item-${name}`}
      />
      {unfolds && (
        <FadingBox shown={isUnfolded} overflow="hidden" style={{ height: isUnfolded ? height : 0 }}>
          <Unfolding onLayout={handleLayout(setHeight)}>
            {subcategories.map((subcategory) => (
              <SubcategoryItem
                key={subcategory.id}
                label={subcategory.name}
                onPress={() => onClick(subcategory.name, true)}
                testID={`sub-category-list-item-${subcategory.name}`}
              />
            ))}
            <SubcategoryItem
              label={formatMessage(messages.seeAll, { categoryName: name })}
              onPress={() => onClick(name)}
              testID="sub-category-list-item-see-all"
            />
          </Unfolding>
        </FadingBox>
      )}
    </>
  );
}

interface SubcategoryItemProps {
  label: string;
  onPress: () => void;
  testID: string;
}

const SubcategoryItem = ({ label, ...row }: SubcategoryItemProps) => (
  <ListItem
    fullWidth
    bottomBorder
    leftOffset={60}
    labelContainerProps={{ ml: 'm' }}
    labelItem={<StyledText expanded>{label}</StyledText>}
    {...row}
  />
);

const Chevron = ({ isUp }: { isUp: boolean }) => (
  <AnimatedBox
    mr="l"
    style={{
      transform: [{ rotate: isUp ? '180deg' : '0deg' }],
      transitionProperty: 'transform',
      transitionDuration: 300,
    }}
  >
    <Icon name="ChevronDown" color="darkGrey" size={14} />
  </AnimatedBox>
);

/** Names of categories begin where those of subcategories do. */
const LABEL = { ml: 'none', centered: true, gap: 18 } as const;

const Frame = styled(Box)`
  width: 42px;
  height: 30px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.mossGreen};
`;

const Tile = styled(RemoteImage)`
  width: 100%;
  height: 100%;
  border-radius: 4px;
`;

/** Absolute, so that its full height can be measured while the box around it is closed. */
const Unfolding = styled(View)`
  position: absolute;
  width: 100%;
`;
