import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { CountryCode } from '@/shared/domain/country';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useCountry } from '@/state/app/useCountry';
import { type ConnectedBankAccount, OpenBankingConsentStatus } from '@/state/openBanking/types';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { NavHeader } from '@/ui/headers/NavHeader';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { AccountFacts } from './AccountFacts';
import { ConnectedAccountBottomSheet } from './ConnectedAccountBottomSheet';
import { accountMessages as messages } from './messages';
import { useConnectedAccount } from './useConnectedAccount';
import { useConsent } from './useConsent';

/** One connected bank account. British customers can renew or revoke Varbo's access to it here. */
export function OpenBankingConnectedAccountScreen() {
  const navigation = useNavigation();
  const { key } = useRouteParams<'OpenBankingConnectedAccount'>();
  const { account, sharing } = useConnectedAccount(key);

  useWhen(!account, () => navigation.goBack());

  return (
    <ScreenBox colorMode="light" expanded>
      <NavHeader navigation={navigation} mode="light" />
      {account && <Account current={account} isAlone={sharing <= 1} />}
    </ScreenBox>
  );
}

function Account({ current, isAlone }: { current: ConnectedBankAccount; isAlone: boolean }) {
  const isBritish = useCountry().countryCode === CountryCode.GB;
  const {
    sheetModalRef: renewed,
    handleOpen: sayRenewed,
    handleClose: closeRenewed,
  } = useBottomSheetModalBehaviour();
  const {
    sheetModalRef: question,
    handleOpen: ask,
    handleClose: closeQuestion,
  } = useBottomSheetModalBehaviour();
  const { isBusy, renew, revoke } = useConsent(current, sayRenewed);
  // Until the loader goes, the buttons below it stay as they were. Without them it would drop.
  const [account, setAccount] = useState(current);
  if (!isBusy && account !== current) setAccount(current);
  const { status, accountAccessExpiring, institutionName, expirationDays } = account;
  const isRenewable = status === OpenBankingConsentStatus.EXPIRED || accountAccessExpiring;

  const proceed = () => {
    closeQuestion();
    revoke();
  };

  return (
    <>
      {isBusy ? (
        <LoadingIndicator fullscreen />
      ) : (
        <ScrollableBox ph="m" pb="m">
          <AccountFacts account={account} isRenewable={isRenewable} />
        </ScrollableBox>
      )}
      {isBritish && (
        <Box m="m" gap={8}>
          {isRenewable && <Button title={messages.renewAccess} onPress={renew} disabled={isBusy} />}
          {status === OpenBankingConsentStatus.ACTIVE && (
            <Button
              title={messages.revokeConsent}
              variant={isRenewable ? 'secondary' : 'primary'}
              onPress={ask}
              disabled={isBusy}
            />
          )}
        </Box>
      )}
      <ConnectedAccountBottomSheet
        ref={renewed}
        snapPoints={[380]}
        title={messages.accessRenewed}
        description={messages.accessRenewedDescription}
        expirationDays={expirationDays}
        iconName="CheckMarkCircle"
        iconColor="varboGreen"
        primaryTitle={messages.done}
        onPressPrimary={closeRenewed}
      />
      <ConnectedAccountBottomSheet
        ref={question}
        snapPoints={[isAlone ? 380 : 450]}
        title={isAlone ? messages.revokeSingleTitle : messages.revokeMultipleTitle}
        description={isAlone ? messages.revokeSingleDescription : messages.revokeMultipleDescription}
        institutionName={institutionName}
        iconName="ExclamationMarkCircle"
        iconColor="amber"
        primaryTitle={messages.cancel}
        onPressPrimary={closeQuestion}
        secondaryTitle={messages.proceed}
        onPressSecondary={proceed}
      />
    </>
  );
}
