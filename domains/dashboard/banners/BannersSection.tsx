import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { StatusBanner } from '@/ui/banners/StatusBanner';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface BannersSectionProps {
  currentBanner?: DashboardBanner;
  /** The style that shakes `currentBanner`. */
  shake: ComponentProps<typeof AnimatedBox>['style'];
}

/** A banner about trouble with the service, if there is any, and below it the customer's own banner. */
export const BannersSection = ({ currentBanner, shake }: BannersSectionProps) => (
  <>
    <StatusBanner componentKey={StatuspageComponentKey.APP} />
    <AnimatedContainer style={shake}>{currentBanner?.Component()}</AnimatedContainer>
  </>
);

/** A banner that shakes lies over what is around it. */
const AnimatedContainer = styled(AnimatedBox)`
  z-index: 1001;
`;
