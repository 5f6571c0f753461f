import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { WalletService } from '@/platform/deviceWalletTypes';
import { setMockActiveWallet, setMockCanPushCard, setMockIsCardPushed } from '@/state/mock/actions';
import {
  mockActiveWalletSelector,
  mockCanPushCardSelector,
  mockIsCardPushedSelector,
} from '@/state/mock/selectors';
import { setPurchasesBannerDeleted } from '@/state/spend/purchasesList/actions';
import { setInstoreWelcomeShown } from '@/state/spend/unlock/actions';
import { Button } from '@/ui/controls/Button';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { PlaygroundPage } from '../PlaygroundPage';

const { Apple, Google, Samsung } = WalletService;
const isAndroid = Platform.OS === 'android';

/** Mocks what the phone's wallets say about the card, and brings the in-store welcome and purchases banner back. */
export function PlaygroundWalletScreen() {
  const dispatch = useDispatch();
  const activeWallet = useSelector(mockActiveWalletSelector);
  const canPushCard = useSelector(mockCanPushCardSelector);
  const isCardPushed = useSelector(mockIsCardPushedSelector);

  return (
    <PlaygroundPage title="Wallet Settings">
      <ToggleButton
        title="Active Wallet?"
        value={activeWallet !== null}
        onValueChange={(isOn) => dispatch(setMockActiveWallet(isOn ? (isAndroid ? Google : Apple) : null))}
        testID="playground-wallet-active-wallet"
      />
      {isAndroid && (
        <ToggleButton
          title="Make Samsung the active wallet?"
          value={activeWallet === Samsung}
          onValueChange={() => dispatch(setMockActiveWallet(activeWallet === Google ? Samsung : Google))}
          testID="playground-wallet-make-samsung-active-wallet"
        />
      )}
      <ToggleButton
        title="Can Push Card?"
        value={canPushCard}
        onValueChange={(isOn) => dispatch(setMockCanPushCard(isOn))}
        testID="playground-wallet-can-push-card"
      />
      <ToggleButton
        title="Is Card Pushed?"
        value={isCardPushed}
        onValueChange={(isOn) => dispatch(setMockIsCardPushed(isOn))}
        testID="playground-wallet-is-card-pushed"
      />
      <Button
        variant="text"
        title="Clear Instore Welcome Screen Shown "
        onPress={() => dispatch(setInstoreWelcomeShown(false))}
        testID="playground-wallet-clear-instore-welcome-screen"
      />
      <Button
        variant="text"
        title="Clear Purchases Banner Deleted"
        onPress={() => dispatch(setPurchasesBannerDeleted(false))}
        testID="playground-wallet-clear-purchases-banner-deleted"
      />
    </PlaygroundPage>
  );
}
