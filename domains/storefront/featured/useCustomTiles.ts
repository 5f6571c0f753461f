import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { appPromoInfoReferrerAmountSelector } from '@/state/app/selectors';
import { useCountry } from '@/state/app/useCountry';
import { setSelectedVideo, setStorefrontStore } from '@/state/customer/actions';
import { hasPaidOffSelector } from '@/state/customer/purchaseSelectors';
import { customerLimitBuilderLimitsSelector } from '@/state/customer/selectors';
import { RetailerFiltersEnum, type StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchRetailers } from '@/state/retailer/actions';
import { hasPayOver3MonthsSelector } from '../hasPayOver3MonthsSelector';
import type { FeaturedCardItem } from './featuredCardItem';
import { messages } from './messages';

export interface CustomTile extends FeaturedCardItem {
  /** How many shops come before the tile. */
  index: number;
}

/** Our own pages of a featured carousel: those that this customer can use. */
export function useCustomTiles(currentStore: StoresEnum): CustomTile[] {
  const dispatch = useDispatch();
  const { navigate } = useProfiledNavigation();
  const { formatMessage } = useIntl();
  const { getS3URL } = useCountry();

  const isReferralOn = useLDFlag(BooleanFlag.SHOW_REFERRAL);
  const hasPaidOff = useSelector(hasPaidOffSelector);
  const reward = useSelector(appPromoInfoReferrerAmountSelector);

  const isLimitBuilderOn = useLDFlag(BooleanFlag.LIMIT_BUILDER);
  const limits = useSelector(customerLimitBuilderLimitsSelector);

  const isPayOver3MonthsOn = useLDFlag(BooleanFlag.PAY_OVER_3_STOREFRONT_TILE);
  const hasPayOver3Months = useSelector(hasPayOver3MonthsSelector);

  const referral: CustomTile = {
    index: 2,
    custom: true,
    name: 'Referral',
    imageUri: getS3URL({ fileName: `referral-storefront-tile-${reward}.webp` }),
    onPress: () => {
      navigate(RouteNames.REFER_A_FRIEND);
      mixpanelTrack('storefront_featured_referral_clicked');
    },
  };
  const creditBuilder: CustomTile = {
    index: 1,
    custom: true,
    name: 'Credit Builder',
    imageUri: getS3URL({ fileName: 'credit-builder-storefront-tile.webp' }),
    onPress: () => {
      dispatch(
        setSelectedVideo({
          source: getS3URL({ fileName: 'credit-builder-storefront-video.mp4' }),
          testId: 'credit_builder_storefront',
          videoName: 'credit_builder_storefront',
          cta: { text: formatMessage(messages.letsGo), onClick: () => navigate(RouteNames.CREDIT_LIMIT) },
        }),
      );
      navigate(RouteNames.FULL_SCREEN_VIDEO);
      mixpanelTrack('storefront_featured_credit_builder_clicked');
    },
  };
  const payOver3Months: CustomTile = {
    index: 0,
    custom: true,
    name: 'Pay over 3 months',
    imageUri: getS3URL({ fileName: 'pay-over-3-tile.webp' }),
    onPress: () => {
      const filter = { [RetailerFiltersEnum.PAY_OVER_3_MONTHS]: true };
      dispatch(setStorefrontStore(currentStore));
      dispatch(fetchRetailers.start(filter));
      navigate(RouteNames.RETAILER_RESULTS, filter);
      mixpanelTrack('storefront_pay_over_3_months_clicked');
    },
  };

  return [
    ...(isReferralOn && hasPaidOff && reward !== undefined ? [referral] : []),
    ...(isLimitBuilderOn && limits && limits.current < limits.max ? [creditBuilder] : []),
    ...(isPayOver3MonthsOn && hasPayOver3Months ? [payOver3Months] : []),
  ];
}
