import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ProductCode } from '@/shared/domain/purchase';
import { TrackingDomain, TrackingScreenName } from '@/shared/domain/tracking';
import { customerPlanProductSelector } from '@/state/customer/selectors';
import { setPurchasesFilter } from '@/state/spend/purchasesList/actions';
import { purchasesFilterSelector } from '@/state/spend/purchasesList/selectors';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { PillButton } from '@/ui/controls/PillButton';
import { useMouseDrag } from '@/ui/hooks/useMouseDrag';
import { SlideIn } from '../entry/SlideIn';
import { filterMessages } from './messages';

/** The buttons that filter the list of purchases. */
export function PurchasesFilters() {
  const dispatch = useDispatch();
  const current = useSelector(purchasesFilterSelector);
  const loans = useSelector(customerPlanProductSelector)?.loanProducts ?? [];
  const hasPayOver3Months = loans.some(({ code }) => code === ProductCode.PAY_IN_4_OVER_3_MONTHS_25_DOWN);
  const row = useRef<ScrollViewInstance>(null);
  useMouseDrag(row);

  const offered = Object.values(PurchaseFilter).filter(
    (filter) => filter !== PurchaseFilter.PAY_OVER_3_MONTHS || hasPayOver3Months,
  );
  return (
    <SlideIn testID="purchases-filters-container">
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={ROW}>
        {offered.map((filter) => (
          <PillButton
            key={filter}
            title={filterMessages[filter]}
            size="small"
            colorMode="light"
            border
            borderWidth={1}
            selected={filter === current}
            onPress={() => dispatch(setPurchasesFilter(filter))}
            tracking={{
              eventName: `${TrackingScreenName.PURCHASE_ALL}_filter_button_pressed`,
              params: { variant: filter, domain: TrackingDomain.SPEND },
            }}
            testID={`purchases-filter-pill-${filter}`}
          />
        ))}
      </ScrollView>
    </SlideIn>
  );
}

const ROW: ViewStyle = { minHeight: 54, alignItems: 'center', gap: 8, paddingHorizontal: 16 };
