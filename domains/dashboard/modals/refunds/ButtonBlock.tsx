import { useIntl } from 'react-intl';
import { Row } from '@/ui/layout/Row';
import { AppButton } from './AppButton';
import { refundMessages as messages } from './messages';

interface ButtonBlockProps {
  isLoading: boolean;
  onNext: () => void;
  onPrevious: () => void;
  /** A purchase is selected. */
  isNextButtonActive: boolean;
  isLastScreen: boolean;
  isFirstScreen: boolean;
}

const HALF = 130;

export function ButtonBlock({
  isLoading,
  onNext,
  onPrevious,
  isNextButtonActive,
  isLastScreen,
  isFirstScreen,
}: ButtonBlockProps) {
  const { formatMessage } = useIntl();
  const canGoOn = isNextButtonActive || isLastScreen;
  const next = {
    primary: canGoOn,
    disabled: !canGoOn,
    onPress: onNext,
    testID: 'refund-next-button',
    children: formatMessage(isLastScreen ? messages.doIt : messages.next),
  };
  if (isFirstScreen) return <AppButton {...next} />;
  return (
    <Row alignHorizontal="space-around" flexWrap="nowrap" style={{ gap: 8 }}>
      <AppButton
        secondary
        width={HALF}
        loading={isLoading}
        onPress={onPrevious}
        testID="refund-previous-button"
      >
        {formatMessage(messages.previous)}
      </AppButton>
      {/* The key makes "Do it" a new button: it has no focus yet, so a second press on "Next" confirms nothing. */}
      <AppButton key={next.children} {...next} width={HALF} loading={isLoading} />
    </Row>
  );
}
