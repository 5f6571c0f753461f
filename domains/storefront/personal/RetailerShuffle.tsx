import { useState } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { toECJParams } from '@/shared/domain/ecjParams';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { SpacingKey } from '@/shared/theme/spacing';
import { recommendedRetailersSelector } from '@/state/retailer/selectors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useIsInView } from '../inView';
import type { WidgetProps } from '../list/widgetProps';
import { Band } from '../rows/Band';
import { GroupTitle } from '../rows/GroupTitle';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { messages } from './messages';
import { RetailerBlock } from './RetailerBlock';
import { shuffled } from './shuffled';

type RetailerShuffleProps = Pick<WidgetProps, 'onRetailerPress'>;

const ROW = 4;

/** Shows four recommended shops if there are at least five. From nine on it shows eight, and a button for others. */
export function RetailerShuffle({ onRetailerPress }: RetailerShuffleProps) {
  const retailers = useSelector(recommendedRetailersSelector) ?? [];
  if (retailers.length <= ROW) return null;
  return <Recommendations retailers={retailers} onRetailerPress={onRetailerPress} />;
}

function Recommendations({
  retailers,
  onRetailerPress,
}: RetailerShuffleProps & { retailers: readonly Retailer[] }) {
  const [order, setOrder] = useState({ of: retailers, list: retailers });
  // A new list starts in its own order.
  const list = order.of === retailers ? order.list : retailers;
  const hasMore = list.length > 2 * ROW;
  const isInView = useIsInView();

  useWhen(isInView, () => mixpanelTrack('storefront_recommended_retailers_shown'));

  const shuffle = () => {
    mixpanelTrack('shuffle_storefront_pressed');
    setOrder({ of: retailers, list: shuffled(list) });
  };
  const renderRow = (row: readonly Retailer[], mb: SpacingKey) => (
    <Box horizontal justifyContent="space-between" gap={8} mh="m" mb={mb}>
      {row.map((retailer) => (
        <RetailerBlock
          key={keyOfRetailer(retailer)}
          retailer={retailer}
          onPress={() => onRetailerPress(toECJParams(retailer))}
        />
      ))}
    </Box>
  );

  return (
    <Box colorMode="light" pt="m" pb="s" testID="retailer-shuffle">
      <Band mb="l" />
      <GroupTitle title={messages.recommendations} mb="m" />
      {renderRow(list.slice(0, ROW), 'm')}
      {hasMore && (
        <>
          {renderRow(list.slice(ROW, 2 * ROW), 's')}
          <ShuffleButton onPress={shuffle} />
        </>
      )}
      <Band mt="m" />
    </Box>
  );
}

const ShuffleButton = ({ onPress }: { onPress: () => void }) => (
  <Box alignItems="center">
    <TouchArea onPress={onPress} testID="shuffle-button">
      <Box horizontal centered p="s">
        <Icon name="Shuffle" size={21} color="blue" colorMode="light" mr="s" />
        <FormattedMessage {...messages.shuffle} color="brightBlue" />
      </Box>
    </TouchArea>
  </Box>
);
