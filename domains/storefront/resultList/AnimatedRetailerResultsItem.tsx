import type { ComponentProps } from 'react';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { RetailerResultsItem, type RetailerResultsItemProps } from './RetailerResultsItem';

type AnimatedRetailerResultsItemProps = RetailerResultsItemProps &
  Pick<ComponentProps<typeof AnimatedBox>, 'entering'>;

export const AnimatedRetailerResultsItem = ({ entering, ...item }: AnimatedRetailerResultsItemProps) => (
  <AnimatedBox entering={entering}>
    <RetailerResultsItem {...item} />
  </AnimatedBox>
);
