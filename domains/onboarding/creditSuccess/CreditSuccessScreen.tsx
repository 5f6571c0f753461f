import { useNavigation } from '@react-navigation/native';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { LimitDial } from './LimitDial';
import { messages } from './messages';
import { SpendLimit } from './SpendLimit';
import { useCreditSuccess } from './useCreditSuccess';

/** The customer has got credit, and learns how much. */
export function CreditSuccessScreen() {
  const { countryCode } = useCountry();
  const { spend, upfrontFraction, isLoading, isDialOn, hasToSign, canGoOn, goOn } = useCreditSuccess();
  const isSettled = useIsSettled(isLoading, true);
  useDisabledBackNavigation(useNavigation());
  useAppsFlyerEvent('app_welcome_page');
  if (isLoading || !spend) return <LoadingIndicator fullscreen colorMode="light" />;

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      {isDialOn ? <LimitDial /> : <SpendLimit spend={spend} upfrontFraction={upfrontFraction} />}
      <Box m="m">
        {countryCode === CountryCode.GB && (
          <Box minHeight={LINE}>
            {hasToSign && <FormattedMessage {...messages.nextUp} type="Caption" center mb="s" />}
          </Box>
        )}
        <Button
          title={messages.button}
          onPress={goOn}
          disabled={!canGoOn}
          settling={!isSettled}
          activity={!canGoOn}
        />
      </Box>
    </ScreenBox>
  );
}

/** The room for the line about the agreement, which may only be known to be due after the page has opened. */
const LINE = 24;
