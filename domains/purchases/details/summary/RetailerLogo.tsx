import { CircularProgress } from '@/ui/feedback/CircularProgress';
import { Box } from '@/ui/layout/Box';
import { RetailerIcon } from '@/ui/retailer/RetailerIcon';

interface RetailerLogoProps {
  /** Missing for a Varbo Anywhere purchase, which shows Varbo's own logo. */
  url: string | undefined;
  noBorder: boolean;
}

export function RetailerLogo({ url, noBorder }: RetailerLogoProps) {
  const logo = <RetailerIcon imageUrl={url} varboAnywhere={!url} size={48} />;
  if (noBorder) return <Box>{logo}</Box>;
  return (
    <CircularProgress size={64} width={5} nextProgress={1} alphaValue={0.2} backgroundColor="white">
      {logo}
    </CircularProgress>
  );
}
