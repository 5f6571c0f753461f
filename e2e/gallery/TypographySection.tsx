/*
 * Prints a sample of each text variant, labelled with its own name, followed by special cases:
 * italic, centred and pressable text, a link inside a sentence, colours on a dark surface, and the
 * legacy component. The variants are read from the keys of `Typography`, so a new one appears
 * without a change here.
 */
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LegacyStyledText } from '@/ui/text/LegacyStyledText';
import { StyledText } from '@/ui/text/StyledText';
import { Typography, type TypographyVariant } from '@/ui/text/Typography';
import { Section } from './Section';

const link = { id: 'gallery.link', defaultMessage: 'terms and conditions' };
/**
 * `{terms}` must have the same name as the key in `values` below, where the link is supplied as an
 * element. The message thus decides where in the sentence the link stands, and a translation can
 * move it.
 */
const sentence = {
  id: 'gallery.sentence',
  defaultMessage: 'By continuing you agree to our {terms} and to everything else.',
};

const legacy = { heading: 'Heading', paragraph: 'Paragraph', error: 'Something is wrong' };

/**
 * `Object.keys` is typed as returning plain strings, so the cast is needed before a key can be
 * passed as `type`.
 */
export const TypographySection = () => (
  <>
    <Section title="Typography">
      {(Object.keys(Typography) as TypographyVariant[]).map((type) => (
        <StyledText key={type} type={type}>
          {type} £24.50
        </StyledText>
      ))}
      <StyledText fontStyle="italic">Italic</StyledText>
      <StyledText center>Centred</StyledText>
      <StyledText color="green" colorMode="light" onPress={() => {}}>
        A text that can be pressed
      </StyledText>
      <FormattedMessage
        {...sentence}
        type="Caption"
        values={{
          terms: <FormattedMessage {...link} type="CaptionBold" color="brightBlue" onPress={() => {}} />,
        }}
      />
    </Section>
    <Section title="On a dark surface" colorMode="dark">
      <StyledText color="white">White</StyledText>
      <StyledText color="green" colorMode="dark">
        Green
      </StyledText>
      <StyledText color="red" colorMode="dark">
        Red
      </StyledText>
    </Section>
    <Section title="Legacy text">
      <LegacyStyledText type="H3">{legacy.heading}</LegacyStyledText>
      <LegacyStyledText>{legacy.paragraph}</LegacyStyledText>
      <LegacyStyledText variant="error">{legacy.error}</LegacyStyledText>
    </Section>
  </>
);
