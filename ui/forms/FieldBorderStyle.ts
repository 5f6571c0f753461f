import { css } from 'styled-components/native';

export interface FieldState {
  focused: boolean;
  hasError: boolean;
  valid: boolean;
}

/** Tells how a field stands. Border and padding are always 2 points together, so nothing moves with the focus. */
export const FieldBorderStyle = css<{ state: FieldState }>(({ theme: { colors }, state }) => {
  if (state.focused) return { border: `2px solid ${colors.forestGreen}`, padding: 0 };
  const color = state.hasError ? colors.errorRed : state.valid ? colors.emeraldGreen : colors.darkGrey;
  return { border: `1px solid ${color}`, padding: '1px' };
});
