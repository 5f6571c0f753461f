import { useEffect } from 'react';
import { ddInfo } from '@/services/logging';
import type { PurchaseProduct } from '@/state/spend/products/types';
import type { IconName } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { CollapsedContent } from './CollapsedContent';
import { ExpandableTab } from './ExpandableTab';
import { ExpandedContent, type ExpandedContentProps } from './ExpandedContent';

export interface ProductTabProps {
  /** Missing if this way to pay isn't offered. */
  product?: PurchaseProduct | null;
  selected: boolean;
  disabled: boolean;
  onTabPress: (product: PurchaseProduct) => void;
  testID: string;
}

interface Faces extends Omit<ExpandedContentProps, 'whiteBackground'> {
  expandedIcon: IconName;
}

/** One way to pay, to be chosen. The chosen one says more. */
export function ProductTab({
  product,
  selected,
  disabled,
  onTabPress,
  testID,
  expandedIcon,
  description,
  downPayment,
  loanChartData,
  ...header
}: ProductTabProps & Omit<Faces, 'testID'>) {
  const isOffered = product?.status.allowed === true;
  const isDisabled = disabled || !isOffered;
  const { code } = product ?? {};
  const reason = product?.status.reason;

  useEffect(() => {
    if (!isOffered) ddInfo(`Purchase product: ${code} is disabled due to reason: ${reason}`);
  }, [isOffered, code, reason]);

  return (
    <SelectableBox
      onPress={() => product && onTabPress(product)}
      disabled={isDisabled}
      selected={selected}
      borderRadius={10}
      testID={`${testID}-${isDisabled ? 'disabled' : 'enabled'}${selected ? '-selected' : ''}`}
    >
      <ExpandableTab
        collapsedContent={<CollapsedContent {...header} testID={testID} />}
        disabledContent={<CollapsedContent {...header} disabled testID={testID} />}
        expandedContent={
          <ExpandedContent
            {...header}
            icon={expandedIcon}
            description={description}
            downPayment={downPayment}
            loanChartData={loanChartData}
            testID={testID}
          />
        }
        selected={selected}
        disabled={isDisabled}
        testID={testID}
      />
    </SelectableBox>
  );
}
