import styled from 'styled-components/native';
import type { ColorName } from '@/shared/theme/colors';
import type { SpacingProps } from '@/shared/theme/spacing';
import { Box } from '../layout/Box';

export const InfoBoxType = { INFO: 'INFO', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;
export type InfoBoxType = (typeof InfoBoxType)[keyof typeof InfoBoxType];

const looks = {
  INFO: { edge: 'brightBlue', fill: 'paleBlue' },
  SUCCESS: { edge: 'forestGreen', fill: 'paleGreen' },
  ERROR: { edge: 'errorRed', fill: 'lightRed' },
} satisfies Record<InfoBoxType, Record<string, ColorName>>;

/** A notice with a coloured edge. */
export const InfoBox = styled(Box).attrs<SpacingProps>(({ ph = 'm', pv = 's' }) => ({ ph, pv }))<{
  type?: InfoBoxType;
}>`
  border-left-width: 5px;
  ${({ theme, type = InfoBoxType.INFO }) => ({
    borderColor: theme.colors[looks[type].edge],
    backgroundColor: theme.colors[looks[type].fill],
  })}
`;
