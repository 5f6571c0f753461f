import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { calculateLoanPaymentBreakdown } from '@/shared/domain/loanBreakdown';
import { colors } from '@/shared/theme/colors';
import { customerDownPaymentSelector } from '@/state/customer/selectors';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { InstalmentPie } from './InstalmentPie';
import { chartMessages as messages } from './messages';

interface PaymentChartUSProps {
  /** The tab around the chart is the chosen one. */
  selected: boolean;
  testId: string;
  /** Leaves out the asterisk that refers to the small print. */
  isLearnMore?: boolean;
}

const PAYMENTS = [
  { time: messages.today, name: messages.one },
  { time: messages.week2, name: messages.second },
  { time: messages.week4, name: messages.third },
  { time: messages.week6, name: messages.fourth },
];
const PIE = { size: 48, width: 5 };
/** If these texts were enlarged any further, the pies wouldn't line up. */
const SMALL = { type: 'CaptionSmall', maxFontSizeMultiplier: 1.3 } as const;

/** Shows which share of a purchase is paid now, and in two, four and six weeks. */
export function PaymentChartUS({ selected, testId, isLearnMore }: PaymentChartUSProps) {
  const { firstInstalmentFraction = 0.25, exampleAmount = 0 } = useSelector(customerDownPaymentSelector);
  const { percentages } = calculateLoanPaymentBreakdown(exampleAmount, firstInstalmentFraction);
  const [upfront = 0] = percentages;

  const drawPayment = (index: number, time: MessageDescriptor, name: MessageDescriptor) => {
    const paid = (percentages[Math.max(0, index - 1)] ?? 0) / 100;
    const pie = { ...PIE, progress: paid, nextProgress: index > 0 ? (percentages[index] ?? 0) / 100 : 0 };
    const share = index === 0 ? firstInstalmentFraction : (1 - firstInstalmentFraction) / 3;
    return (
      <Box key={time.id} flex={1} centered gap={4}>
        <CenteredFormattedMessage {...time} {...SMALL} />
        {firstInstalmentFraction === 0.5 ? (
          <InstalmentPie.WithMessage {...pie} message={name} textType="Subheadline" />
        ) : (
          <InstalmentPie.WithPercentage {...pie} percentage={(share * 100).toFixed(0)} textType="Caption" />
        )}
      </Box>
    );
  };
  const [today, ...later] = PAYMENTS.map(({ time, name }, index) => drawPayment(index, time, name));

  return (
    <Box horizontal backgroundColor={selected ? colors.white : colors.lightGrey} testID={testId}>
      <Box flex={1} gap={4}>
        <Box horizontal>{today}</Box>
        <CenteredFormattedMessage
          {...messages.upfront}
          values={{ percentage: upfront, isLearnMore }}
          {...SMALL}
          testID={`${testId}-upfront-text`}
        />
      </Box>
      <Box flex={3} gap={4} testID={`${testId}-remaining-schedule-section`}>
        <Box horizontal>{later}</Box>
        <CenteredFormattedMessage
          {...messages.split}
          values={{ percentage: 100 - upfront }}
          {...SMALL}
          testID={`${testId}-remaining-schedule-text`}
        />
      </Box>
    </Box>
  );
}
