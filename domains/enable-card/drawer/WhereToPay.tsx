import { FadeOut } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import {
  OptionCategory,
  SingleOptionsType,
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { colors } from '@/shared/theme/colors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { setPurchaseUnlockChannel } from '@/state/spend/unlock/actions';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FeedbackListItem } from '@/ui/lists/FeedbackListItem';
import { drawerMessages as messages } from './messages';

interface WhereToPayProps {
  onPress: (channel: PurchaseUnlockChannel) => void;
  unlockChannel: PurchaseUnlockChannel | null;
}

const PLACES = [
  {
    channel: PurchaseUnlockChannel.ONLINE,
    title: messages.online,
    icon: <Icon name="OnlineFilled" width={34} />,
    id: 'online',
    event: 'online',
  },
  {
    channel: PurchaseUnlockChannel.INSTORE,
    title: messages.inStore,
    icon: <Icon name="InStoreFilled" width={32} height={34} />,
    id: 'instore',
    event: 'in store',
  },
];

/** Asks where the customer will pay with Varbo Anywhere: online or in a store. */
export function WhereToPay({ onPress, unlockChannel }: WhereToPayProps) {
  const dispatch = useDispatch();
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  const choose = (channel: PurchaseUnlockChannel) => {
    dispatch(setPurchaseUnlockChannel(channel));
    onPress(channel);
  };

  return (
    <AnimatedBox exiting={FadeOut} ph="m" gap={8} pb="s" testID="ecj-anywhere-where-to-pay-container">
      {PLACES.map(({ channel, title, icon, id, event }) => {
        const isChosen = channel === unlockChannel;
        const testID = `ecj-anywhere-where-to-pay-${id}-${isChosen ? 'selected' : 'deselected'}`;
        return (
          <FeedbackListItem
            key={channel}
            title={title}
            titleType="BodyBold"
            leftItem={
              <Box width={34} centered ml="xs" mr="s">
                {icon}
              </Box>
            }
            active={isChosen}
            onPress={() => choose(channel)}
            tracking={{
              eventName: TrackingContext.ECJ_LOCATION_SELECTION,
              params: {
                event_type: TrackingEventType.OPTION_SELECT,
                option_category: OptionCategory.SINGLE,
                option_ui_type: SingleOptionsType.RADIO_BUTTON,
                values_selected: event,
                screen_name: TrackingScreenName.SELECT_PAYMENT_LOCATION,
                ...purchase,
              },
            }}
            justifyContent="flex-start"
            ph="s"
            paddingTop={20.5}
            paddingBottom={20.5}
            borderWidth={1}
            borderColor={colors.emeraldGreen}
            borderRadius={10}
            testID={testID}
          />
        );
      })}
    </AnimatedBox>
  );
}
