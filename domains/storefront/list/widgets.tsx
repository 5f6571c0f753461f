import { type ComponentType, memo } from 'react';
import { useSelector } from 'react-redux';
import {
  DynamicRetailerGroupType,
  StaticRetailerGroupType,
  type StorefrontGroup,
} from '@/shared/domain/retailerRecords';
import { RetailerFeaturedCarousel } from '../featured/RetailerFeaturedCarousel';
import { RetailerStaticGridSlider } from '../grid/RetailerStaticGridSlider';
import { RetailerTrending } from '../grid/RetailerTrending';
import { hasPayOver3MonthsSelector } from '../hasPayOver3MonthsSelector';
import { ContinueShopping } from '../personal/ContinueShopping';
import { RetailerShuffle } from '../personal/RetailerShuffle';
import { ShopAgainSlider } from '../personal/ShopAgainSlider';
import { RetailerGroupSlider } from '../rows/RetailerGroupSlider';
import { RetailerCategoriesSlider } from '../topCategories/RetailerCategoriesSlider';
import type { WidgetProps } from './widgetProps';

/** The component for each type of shop group. Groups of other types aren't shown. */
export const widgets: { [Type in StorefrontGroup['groupType']]?: ComponentType<WidgetProps> } = {
  [StaticRetailerGroupType.LANDSCAPE_LOGO]: memo(RetailerFeaturedCarousel),
  [StaticRetailerGroupType.PORTRAIT_LOGO]: memo(RetailerGroupSlider),
  [StaticRetailerGroupType.PAY_OVER_3_MONTHS]: memo(PayOver3MonthsSlider),
  [StaticRetailerGroupType.GRID_SLIDER]: memo(RetailerStaticGridSlider),
  // `RetailerTrending` shows the weekly group too.
  [StaticRetailerGroupType.TRENDING_DAILY]: memo(RetailerTrending),
  [DynamicRetailerGroupType.CATEGORIES]: memo(RetailerCategoriesSlider),
  [DynamicRetailerGroupType.SHOP_AGAIN]: memo(ShopAgainSlider),
  [DynamicRetailerGroupType.RECOMMENDED]: memo(RetailerShuffle),
  [DynamicRetailerGroupType.CONTINUE_SHOPPING]: memo(ContinueShopping),
};

function PayOver3MonthsSlider(row: WidgetProps) {
  const hasPayOver3Months = useSelector(hasPayOver3MonthsSelector);
  return hasPayOver3Months && <RetailerGroupSlider {...row} testID="pay-over-3-months-retailer-slider" />;
}
