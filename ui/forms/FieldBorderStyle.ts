import { css } from 'styled-components/native';

export interface FieldState {
  focused: boolean;
  hasError: boolean;
  valid: boolean;
}

/** Shows a field's state. Border and padding always add up to 2 points, so that nothing moves with the focus. */
export const FieldBorderStyle = css<{ state: FieldState }>(({ theme: { colors }, state }) => {
  if (state.focused) return { border: `2px solid ${colors.forestGreen}`, padding: 0 };
  const color = state.hasError ? colors.errorRed : state.valid ? colors.emeraldGreen : colors.darkGrey;
  return { border: `1px solid ${color}`, padding: '1px' };
});
