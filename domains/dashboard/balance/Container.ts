import styled from 'styled-components/native';
import { ElevatedBox } from '@/shared/ui/layout/ElevatedBox';
import { spacing } from '@/shared/ui/theme/spacing';

/** The frame of the balance card. */
export const Container = styled(ElevatedBox).attrs({ p: 'none', borderRadius: spacing.values.m })``;
