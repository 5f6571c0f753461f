import { HelpRow } from '../HelpRow';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';

/** The help centre is searched for `phrase`, which stays English even where `label` is translated. */
const SEARCHES = [
  { label: messages.howToUseVarbo, phrase: 'How to use Varbo' },
  { label: messages.activateCard, phrase: 'Activate card' },
  { label: messages.closeAccount, phrase: 'Close account' },
  { label: messages.cantPayBack, phrase: "Can't pay back" },
  { label: messages.linkingDebitCard, phrase: 'Linking debit card' },
];

export const TopSearches = ({ onChoose }: { onChoose: (phrase: string) => void }) => (
  <>
    <SectionTitle {...messages.topSearches} />
    {SEARCHES.map(({ label, phrase }) => (
      <HelpRow key={phrase} label={label} border onPress={() => onChoose(phrase)} />
    ))}
  </>
);
