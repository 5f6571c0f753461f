/*
 * Draws the names found in three icon maps as a wrapped table, once in green and once in white on
 * a dark surface, with three wallet marks in between. Both tables share one list of names, which
 * is computed when the module loads.
 */
import type { ColorName } from '@/shared/theme/colors';
import { Contactless } from '@/ui/icons/Contactless';
import { GooglePayNew } from '@/ui/icons/GooglePayNew';
import { glyphs } from '@/ui/icons/glyphs';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colouredMarks, themedMarks } from '@/ui/icons/marks';
import { SamsungPay } from '@/ui/icons/SamsungPay';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/**
 * Merging the maps first means that a name found in two of them is listed once, so names can serve
 * as React keys. `Object.keys` returns plain strings, hence the cast.
 */
const names = Object.keys({ ...glyphs, ...themedMarks, ...colouredMarks }).sort() as IconName[];

/**
 * The caption is held to one line, so a long name doesn't make its cell of width 80 taller than
 * the others.
 */
const IconTable = ({ color }: { color: ColorName }) => (
  <Box horizontal flexWrap="wrap" gap={8}>
    {names.map((name) => (
      <Box key={name} width={80} centered gap={4}>
        <Icon name={name} color={color} size={32} />
        <StyledText type="CaptionSmall" color={color} numberOfLines={1}>
          {name}
        </StyledText>
      </Box>
    ))}
  </Box>
);

export const IconsSection = () => (
  <>
    <Section title="Icons">
      <IconTable color="forestGreen" />
    </Section>
    <Section title="Wallet marks">
      <Box horizontal centered gap={16}>
        <Contactless />
        <GooglePayNew />
        <SamsungPay />
      </Box>
    </Section>
    <Section title="Icons on a dark surface" colorMode="dark">
      <IconTable color="white" />
    </Section>
  </>
);
