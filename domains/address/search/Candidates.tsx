import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/shared/theme/colors';
import type { AddressCandidate } from '@/state/signUp/types';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from '../messages';

interface CandidatesProps {
  items: AddressCandidate[];
  isLoading: boolean;
  hasFailed: boolean;
  onChoose: (candidate: AddressCandidate) => void;
  onManual: () => void;
}

/** The addresses that a search has found. Customers who don't find theirs can type it. */
export const Candidates = ({ items, isLoading, hasFailed, onChoose, onManual }: CandidatesProps) => (
  <Box
    borderRadius={10}
    overflow="hidden"
    backgroundColor={colors.paleGreen}
    flexShrink={1}
    minHeight={ROW_HEIGHT}
  >
    {isLoading ? (
      <Box height={LOADER_HEIGHT}>
        <LoadingIndicator fullscreen />
      </Box>
    ) : (
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="interactive" style={styles.list}>
        {(items.length > 0 || !hasFailed) && (
          <FormattedMessage
            {...messages.numAddressedFound}
            values={{ number: items.length }}
            type="Headline"
            color="forestGreen"
            m="m"
            aria-live="polite"
          />
        )}
        {items.map((candidate) => (
          <SelectableBox
            key={candidate.id}
            role="button"
            minHeight={ROW_HEIGHT}
            justifyContent="center"
            ph="m"
            onPress={() => onChoose(candidate)}
            testID="address-search-result"
          >
            <StyledText type="Headline" numberOfLines={1}>
              {candidate.type === 'Postcode'
                ? candidate.description
                : `${candidate.text} ${candidate.description}`}
            </StyledText>
          </SelectableBox>
        ))}
        <SelectableBox
          role="link"
          minHeight={ROW_HEIGHT}
          justifyContent="center"
          ph="m"
          onPress={onManual}
          testID="address-manual-btn"
        >
          <FormattedMessage
            {...messages.enterAddressManually}
            type="CaptionBold"
            color="brightBlue"
            style={styles.link}
          />
        </SelectableBox>
      </ScrollView>
    )}
  </Box>
);

const ROW_HEIGHT = 44;
const LOADER_HEIGHT = 160;

const styles = StyleSheet.create({ list: { flexGrow: 0 }, link: { textDecorationLine: 'underline' } });
