import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { retailerNameSelector } from '@/state/spend/retailer/selectors';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { affiliateMessages as messages } from './messages';

const NOTES = [
  { shop: messages.amazon, note: messages.amazonNotes },
  { shop: messages.ebay, note: messages.ebayNotes },
  { shop: messages.ebayUk, note: messages.ebayNotes },
];

/** Says that Varbo earns from purchases at this shop. Only some shops want their customers to be told. */
export function AffiliateNote() {
  const { formatMessage } = useIntl();
  const name = useSelector(retailerNameSelector)?.toLocaleLowerCase();
  const found = NOTES.find(({ shop }) => formatMessage(shop) === name);
  return found && <CenteredFormattedMessage {...found.note} type="Caption" color="darkGrey" mb="m" />;
}
