import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { getWalletName } from '@/shared/domain/getWalletName';
import { capitalizeAllWords } from '@/shared/domain/text';
import { getOptionSelectProperties, TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FreePayIn4 } from './FreePayIn4';
import { walletMessages as messages } from './messages';
import { PurchaseDefaultPage } from './PurchaseDefaultPage';
import { PurchaseTypeSwitch } from './PurchaseTypeSwitch';
import { SwitchContainer } from './SwitchContainer';
import { usePurchaseDefault } from './usePurchaseDefault';
import { usePurchaseTerms } from './usePurchaseTerms';
import { WalletPayImage } from './WalletPayImage';
import { WALLET_DEFAULT_PLACE } from './walletDefaultPlace';

const { DEFAULT_WALLET_PURCHASE_TYPE, IN_STORE_PURCHASE_TYPE_DEFAULT, ONLINE_PURCHASE_TYPE_DEFAULT } =
  UserSettingType;

const LABELS = { left: messages.pay1Button, right: messages.pay4Button };
/** Analytics gets this name whichever way the customer turns the switch. */
const OPTION = TrackingContext.DIGITAL_WALLET_DEFAULT_PAY_IN_1;

/** Where customers choose how purchases with the phone's wallet are paid. */
export function VarboUnlockedScreen() {
  const { formatMessage } = useIntl();
  const wallet = useSelector(settingsCardPushActiveWalletSelector);
  const terms = usePurchaseTerms();
  const walletDefault = usePurchaseDefault(
    [DEFAULT_WALLET_PURCHASE_TYPE, IN_STORE_PURCHASE_TYPE_DEFAULT, ONLINE_PURCHASE_TYPE_DEFAULT],
    RouteNames.VARBO_UNLOCKED,
  );
  const { isBNPL, isSaving, change } = walletDefault;
  const name = wallet ? getWalletName(wallet).wallet : undefined;
  const digitalWallet = formatMessage(messages.digitalWallet);

  return (
    <PurchaseDefaultPage {...walletDefault}>
      <FormattedMessage
        {...messages.description}
        values={{ walletName: name ?? formatMessage(messages.yourDigitalWallet) }}
        type="Subheadline"
        testID="description"
      />
      <SwitchContainer centered gap={16} mv="l">
        <Box horizontal centered gap={8}>
          {wallet && <WalletPayImage wallet={wallet} width={25} height={25} />}
          <FormattedMessage
            {...messages.wallet}
            values={{ walletName: name ?? capitalizeAllWords(digitalWallet) }}
            type="BodyBold"
            style={SHRINKS}
          />
        </Box>
        <PurchaseTypeSwitch
          value={isBNPL}
          onValueChange={change}
          disabled={isSaving}
          label={LABELS}
          testID={isBNPL ? 'now-button' : 'bnpl-button'}
          tracking={getOptionSelectProperties({
            ...WALLET_DEFAULT_PLACE,
            event_name: OPTION,
            values_selected: OPTION,
          })}
        />
      </SwitchContainer>
      <FormattedMessage
        {...(isBNPL ? messages.pay4Description : messages.pay1Description)}
        values={{ ...terms, walletName: name ?? digitalWallet }}
        type="Subheadline"
        color="darkGrey"
        testID={isBNPL ? 'bnpl-description' : 'pay-now-description'}
      />
      {isBNPL && <FreePayIn4 />}
    </PurchaseDefaultPage>
  );
}

const SHRINKS = { flexShrink: 1 };
