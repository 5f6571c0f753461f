import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';
import { Button } from '@/ui/controls/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { openBankingConnectedAccountsSelector } from '../openBankingSelectors';
import { AccountSection } from './AccountSection';
import { ListPlaceholder } from './ListPlaceholder';
import { listMessages as messages } from './messages';

/** The bank accounts that the customer has connected, fetched again each time the screen comes to the front. */
export function OpenBankingConnectedAccountsScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isAmerican = useCountry().countryCode === CountryCode.US;
  const accounts = useSelector(openBankingConnectedAccountsSelector);
  const { active = [], inactive = [] } = accounts ?? {};
  const { success, error } = useRequestState(fetchOpenBankingConnectedAccounts.loadingKey);

  const fetchAccounts = useCallback(() => {
    dispatch(fetchOpenBankingConnectedAccounts.start());
  }, [dispatch]);
  useFocusEffect(fetchAccounts);

  const connect = () => navigate(isAmerican ? RouteNames.PLAID_START : RouteNames.OPEN_BANKING_SELECT_BANK);

  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox p="m">
        {success || error ? (
          <>
            <AccountSection accounts={active} active />
            {active.length > 0 && inactive.length > 0 && (
              <Box height={24} testID="connected-accounts-section-padding" />
            )}
            <AccountSection accounts={inactive} />
            {!accounts && <LoadFailure onRetry={fetchAccounts} />}
          </>
        ) : (
          <ListPlaceholder />
        )}
      </ScrollableBox>
      <Button title={messages.connectNewAccount} onPress={connect} m="m" />
    </ScreenBox>
  );
}
