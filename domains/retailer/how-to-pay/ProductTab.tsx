import type { ComponentProps, ReactElement, ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ExpandableHeader } from '../tabs/ExpandableHeader';
import { ExpandableTab } from '../tabs/ExpandableTab';

export interface ProductTabProps
  extends Pick<ComponentProps<typeof ExpandableHeader>, 'disabled' | 'trackingProperties'> {
  product: PurchaseProduct;
  selected: boolean;
  onTabPress: (product: PurchaseProduct) => void;
  testID: string;
}

interface Content {
  /** What the tab is called, and what may be spent. */
  description: ReactElement;
  unavailable: { title: MessageDescriptor; reason: MessageDescriptor };
  /** How the purchase is paid. */
  children?: ReactNode;
}

/** The tab for one way to pay. */
export function ProductTab({
  product,
  selected,
  onTabPress,
  testID,
  description,
  unavailable,
  children,
  ...header
}: ProductTabProps & Content) {
  const press = () => onTabPress(product);

  if (!product.status.allowed) {
    const reason = (
      <>
        <FormattedMessage {...unavailable.title} type="Title3" />
        <FormattedMessage {...unavailable.reason} type="Caption" color="darkGrey" />
      </>
    );
    return (
      <ExpandableTab
        selected={false}
        header={
          <ExpandableHeader
            disabled
            onTabPress={press}
            description={reason}
            testID={`${testID}-header-disabled`}
          />
        }
        testID={testID}
      />
    );
  }
  return (
    <ExpandableTab
      selected={selected}
      header={
        <ExpandableHeader
          {...header}
          selected={selected}
          onTabPress={press}
          description={description}
          testID={`${testID}-header`}
        />
      }
      testID={testID}
    >
      {children}
    </ExpandableTab>
  );
}
