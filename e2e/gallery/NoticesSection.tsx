/*
 * Renders notices that need no state: info boxes, loading placeholders set out as a circle beside
 * two lines, and dots in three variants.
 */
import { CircleFilled } from '@/ui/feedback/CircleFilled';
import { InfoBox, InfoBoxType } from '@/ui/feedback/InfoBox';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/**
 * The info boxes come from the values of `InfoBoxType`, so a new type appears here without a
 * change. This relies on its values being strings: a numeric enum also maps numbers back to names,
 * and `Object.values` would return those too.
 */
export const NoticesSection = () => (
  <>
    <Section title="Info boxes">
      {Object.values(InfoBoxType).map((type) => (
        <InfoBox key={type} type={type}>
          <StyledText type="Caption">
            Your payment of £24.50 is due on Friday. You can pay it earlier.
          </StyledText>
        </InfoBox>
      ))}
    </Section>
    <Section title="Loading placeholders">
      <Box horizontal centered>
        <LoadingPlaceholder width={44} height={44} circle mh="none" mv="none" />
        <Box expanded>
          <LoadingPlaceholder height={16} borderRadius={4} expanded mv="xs" />
          <LoadingPlaceholder height={12} width={120} borderRadius={4} mv="xs" />
        </Box>
      </Box>
    </Section>
    <Section title="Dots">
      <Box horizontal centered gap={8}>
        <CircleFilled />
        <CircleFilled color="varboGreen" diameter="s" />
        <CircleFilled color="errorRed" diameter="m" />
      </Box>
    </Section>
  </>
);
