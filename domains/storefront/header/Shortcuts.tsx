import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext } from '@/shared/domain/tracking';
import { RetailerFiltersEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { commonPills, type PillSet } from '../filters/commonPills';
import { FilterPills } from '../filters/FilterPills';
import { hasPayOver3MonthsSelector } from '../hasPayOver3MonthsSelector';
import { messages } from './messages';
import { OnlineOnly } from './OnlineOnly';

interface ShortcutsProps {
  handlePillsOnPress: (filter: RetailerFiltersEnum) => void;
  goToCategories: () => void;
}

const { [RetailerFiltersEnum.PAY_OVER_3_MONTHS]: payOver3Months, ...others } = commonPills;

/** Pills that lead to the categories, and to the shops with vouchers, lower fees and the like. */
export function Shortcuts({ handlePillsOnPress, goToCategories }: ShortcutsProps) {
  const hasPills = useLDFlag(BooleanFlag.STOREFRONT_FILTER_PILLS);
  const hasPayOver3Months = useSelector(hasPayOver3MonthsSelector);
  if (!hasPills) return null;

  const pills: PillSet = {
    Categories: {
      title: messages.categories,
      onClick: goToCategories,
      chevron: true,
      eventName: TrackingContext.STOREFRONT_FILTER_CATEGORY,
    },
    ...(hasPayOver3Months && { [RetailerFiltersEnum.PAY_OVER_3_MONTHS]: payOver3Months }),
    ...others,
  };
  return (
    <OnlineOnly style={{ marginVertical: 8 }} away={{ transform: [{ translateY: -44 }] }}>
      <FilterPills
        pills={pills}
        defaultClickHandler={(pill) => handlePillsOnPress(pill as RetailerFiltersEnum)}
        screenName="storefront"
      />
    </OnlineOnly>
  );
}
