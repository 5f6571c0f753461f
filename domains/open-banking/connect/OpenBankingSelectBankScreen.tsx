import { useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { settings } from '@/shared/config/settings';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { useCountry } from '@/state/app/useCountry';
import { fetchOpenBankingAccountAuthRequest } from '@/state/settings/actions';
import type { OpenBankingInstitution } from '@/state/settings/types';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { SearchInput } from '@/ui/forms/SearchInput';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { BankGrid } from './BankGrid';
import { selectMessages as messages } from './messages';
import { useBankSearch } from './useBankSearch';

const { OPEN_BANKING_TERMS_URL, OPEN_BANKING_PRIVACY_URL } = settings.app;

export function OpenBankingSelectBankScreen() {
  const dispatch = useDispatch();
  const { navigate } = useProfiledNavigation();
  const { formatMessage } = useIntl();
  const { openLinkCallback } = useCountry();
  const { banks, search, setSearch, isLoading, hasFailed, retry } = useBankSearch();

  const choose = ({ id, name: bankName }: OpenBankingInstitution) => {
    dispatch(fetchOpenBankingAccountAuthRequest.start(id));
    navigate(RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY, { bankName });
  };

  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" />;
  if (hasFailed) return <LoadFailure fullscreen onRetry={retry} />;
  return (
    <ScreenBox colorMode="light" expanded p="m" insetBottomEnabled>
      <FormattedMessage
        {...messages.title}
        type="Title1"
        role="heading"
        mb="m"
        maxFontSizeMultiplier={LARGEST_FONT}
      />
      <Box mb="m">
        <SearchInput
          value={search}
          onChangeText={setSearch}
          placeholder={formatMessage(messages.searchPlaceholder)}
          autoCorrect={false}
        />
      </Box>
      <BankGrid banks={banks} onChoose={choose} />
      <FormattedMessage
        {...messages.termsAndConditions}
        type="Caption"
        color="darkGrey"
        center
        mt="m"
        maxFontSizeMultiplier={LARGEST_FONT}
        values={{
          termsAndConditionsLinkText: (
            <FormattedMessage
              key="terms"
              {...messages.termsAndConditionsLinkText}
              {...LINK}
              onPress={openLinkCallback(OPEN_BANKING_TERMS_URL)}
            />
          ),
          privacyPolicyLinkText: (
            <FormattedMessage
              key="privacy"
              {...messages.privacyPolicyLinkText}
              {...LINK}
              onPress={openLinkCallback(OPEN_BANKING_PRIVACY_URL)}
            />
          ),
        }}
      />
    </ScreenBox>
  );
}

/** Larger letters would leave the list of banks no room. */
const LARGEST_FONT = 2;

const LINK = { type: 'Caption', color: 'darkGrey', textDecorationLine: 'underline' } as const;
