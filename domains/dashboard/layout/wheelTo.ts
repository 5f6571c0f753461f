import type { RefObject } from 'react';
import type { ViewProps } from 'react-native';

/** Phones have no wheel. */
export const wheelTo = (_list: RefObject<unknown>): ViewProps => ({});
