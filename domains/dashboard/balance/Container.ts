import styled from 'styled-components/native';
import { spacing } from '@/shared/theme/spacing';
import { ElevatedBox } from '@/ui/layout/ElevatedBox';

/** The frame of the balance card. */
export const Container = styled(ElevatedBox).attrs({ p: 'none', borderRadius: spacing.values.m })``;
