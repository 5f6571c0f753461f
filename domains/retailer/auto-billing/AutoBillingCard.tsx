import type { ComponentProps } from 'react';
import { Card } from '@/ui/layout/Card';

export const AutoBillingCard = (props: ComponentProps<typeof Card>) => <Card mv="s" {...props} />;
