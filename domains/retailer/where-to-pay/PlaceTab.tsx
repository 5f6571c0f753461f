import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ExpandableHeader } from '../tabs/ExpandableHeader';
import { ExpandableTab } from '../tabs/ExpandableTab';

export interface PlaceTabProps
  extends Pick<ComponentProps<typeof ExpandableHeader>, 'disabled' | 'trackingProperties'> {
  selected: boolean;
  onTabPress: () => void;
  testID?: string;
}

interface Texts {
  title: MessageDescriptor;
  description: MessageDescriptor;
}

/** The tab for one place to pay: online or in a store. */
export const PlaceTab = ({
  title,
  description,
  selected,
  testID = 'tab',
  ...header
}: PlaceTabProps & Texts) => (
  <ExpandableTab
    selected={selected}
    header={
      <ExpandableHeader
        {...header}
        selected={selected}
        description={
          <>
            <FormattedMessage {...title} type="Title3" />
            <FormattedMessage {...description} type="Caption" color="darkGrey" />
          </>
        }
        testID={`${testID}-header`}
      />
    }
    testID={testID}
  />
);
