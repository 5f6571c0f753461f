import type { LookupAddress } from '@/state/signUp/types';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { useScreenLeft } from '@/ui/overlays/useScreenLeft';
import { AddressSuggestionItem } from './AddressSuggestionItem';
import { messages } from './messages';

interface AddressSuggestionModalProps {
  suggestions: LookupAddress[];
  onChoose: (address: LookupAddress) => void;
  onIgnore: () => void;
  /** Called when the customer leaves the screen: the question has to close with it. */
  onLeft: () => void;
}

/** Asks whether the customer meant one of the addresses that the back end suggests for the typed one. */
export function AddressSuggestionModal({
  suggestions,
  onChoose,
  onIgnore,
  onLeft,
}: AddressSuggestionModalProps) {
  useScreenLeft(onLeft);
  const [first] = suggestions;
  const only = suggestions.length === 1 ? first : undefined;
  return (
    <ModalBox
      title={messages.didYouMean}
      showHeader={false}
      buttons={
        <>
          {only && (
            <Button
              title={messages.confirm}
              onPress={() => onChoose(only)}
              testID="address-suggestion-confirm-btn"
            />
          )}
          <Button
            variant="secondary"
            title={messages.ignore}
            onPress={onIgnore}
            testID="address-suggestion-ignore-btn"
          />
        </>
      }
    >
      <Box alignSelf="stretch">
        {suggestions.map((address) => (
          <AddressSuggestionItem
            key={address.label}
            label={address.label ?? ''}
            onSelect={only ? undefined : () => onChoose(address)}
          />
        ))}
      </Box>
    </ModalBox>
  );
}
