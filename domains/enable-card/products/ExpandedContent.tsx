import type { MessageDescriptor } from 'react-intl';
import { colors } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LoanPaymentChart } from './LoanPaymentChart';
import type { LoanChartData } from './loanCharts';
import { TabHeader, type TabHeaderProps } from './TabHeader';

export interface ExpandedContentProps extends TabHeaderProps {
  description: MessageDescriptor;
  /** The first payment in percent, as the description names it. */
  downPayment?: number;
  loanChartData?: LoanChartData;
  whiteBackground?: boolean;
}

/** The chosen way to pay, with what it means. */
export const ExpandedContent = ({
  description,
  downPayment,
  loanChartData,
  whiteBackground = false,
  testID,
  ...header
}: ExpandedContentProps) => (
  <Box p="m" gap={8} backgroundColor={whiteBackground ? colors.white : colors.paleGreen}>
    <TabHeader {...header} titleTestID={`${testID}-content-title`} testID={testID} />
    <FormattedMessage
      {...description}
      values={{ downPayment }}
      type="Caption"
      testID={`${testID}-content-title`}
    />
    {loanChartData && (
      <LoanPaymentChart
        product={loanChartData}
        lineColor="darkGrey"
        markColor="emeraldGreen"
        textColor="slate"
        testID="split-now-payment-chart"
      />
    )}
  </Box>
);
