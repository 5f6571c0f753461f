import type { RefObject } from 'react';
import type { ViewProps } from 'react-native';

/** Does nothing: phones have no mouse wheel. */
export const wheelTo = (_list: RefObject<unknown>): ViewProps => ({});
