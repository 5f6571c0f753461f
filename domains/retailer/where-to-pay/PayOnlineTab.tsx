import { whereToPayMessages as messages } from './messages';
import { PlaceTab, type PlaceTabProps } from './PlaceTab';

export const PayOnlineTab = (tab: PlaceTabProps) => (
  <PlaceTab {...tab} title={messages.payOnline} description={messages.checkoutWithVarbo} />
);
