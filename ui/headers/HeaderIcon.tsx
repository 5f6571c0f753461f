import type { ComponentProps } from 'react';
import { TouchableIcon } from '../controls/TouchableIcon';

/** An icon button of a header. It also takes touches a little outside its edges. */
export const HeaderIcon = (icon: ComponentProps<typeof TouchableIcon>) => (
  <TouchableIcon hitSlop={REACH} {...icon} />
);

const REACH = { top: 8, bottom: 8, left: 8, right: 8 };
