import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useRequestState } from '@/shared/store/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchCategoryBanners } from '@/state/retailer/actions';
import { categoryBannersSelector, categorySelector } from '@/state/retailer/selectors';
import type { RootState } from '@/state/rootState';
import { useCardTimeout } from '../list/useCardTimeout';

/**
 * Fetches the shops that are featured in a category, and gives the props of `CategoryBannerComponent`. Gives nothing
 * for a category without such shops.
 */
export function useCategoryBanners(name: string | undefined) {
  const dispatch = useDispatch();
  const isOn = useLDFlag(BooleanFlag.SHOW_CATEGORY_TENANCY_RETAILERS);
  const category = useSelector((state: RootState) => categorySelector(state, name));
  const categoryBanners = useSelector((state: RootState) => categoryBannersSelector(state, name));
  const { success, error } = useRequestState(fetchCategoryBanners.loadingKey);
  const timeout = useCardTimeout(!success && !error);

  useEffect(() => {
    if (isOn && category) dispatch(fetchCategoryBanners.start(category.id));
  }, [isOn, category, dispatch]);

  if (!isOn || !category?.hasBanners) return undefined;
  const isEmpty = error || (success && categoryBanners.length === 0);
  return { category: category.name, categoryBanners, isEmpty, timeout };
}
