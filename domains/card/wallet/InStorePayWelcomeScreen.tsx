import { useNavigation } from '@react-navigation/native';
import { Image, Platform, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { WalletService } from '@/platform/deviceWalletTypes';
import { getWalletName } from '@/shared/domain/getWalletName';
import { wallet as walletPicture } from '@/shared/domain/images';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { spacing } from '@/shared/theme/spacing';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AddToWalletButton } from './AddToWalletButton';
import { welcomeMessages as messages } from './messages';
import { WalletPage } from './WalletPage';

const PLACE = {
  screen_name: TrackingScreenName.PUSH_PROVISIONING_SPLASH,
  sub_feature: TrackingSubFeature.PUSH_PROVISIONING_SPLASH,
};

/** The wallet that is named if the customer has none yet. */
const USUAL_WALLET = Platform.OS === 'android' ? WalletService.Google : WalletService.Apple;

/** Invites the customer to pay in stores with the phone's wallet. */
export function InStorePayWelcomeScreen() {
  const { goBack } = useNavigation();
  const { width } = useWindowDimensions();
  const activeWallet = useSelector(settingsCardPushActiveWalletSelector);
  const wallet = activeWallet ?? USUAL_WALLET;
  const values = { wallet: getWalletName(wallet).serviceUpp };

  return (
    <WalletPage
      footer={
        <>
          <FormattedMessage
            {...(wallet === WalletService.Apple ? messages.appleFootnote : messages.googleFootnote)}
            type="Caption"
            color="darkGrey"
            center
            mb="s"
          />
          <Box mb="s" testID="add-to-wallet-button">
            <AddToWalletButton
              onFlowCompleted={goBack}
              style={{
                width: width - 2 * spacing.values.l,
                height: activeWallet === WalletService.Samsung ? 40 : 50,
              }}
              tracking={{ params: PLACE }}
            />
          </Box>
          <Button
            variant="secondary"
            title={messages.skipForNow}
            onPress={goBack}
            mb="s"
            testID="skip-for-now-button"
            tracking={getButtonTappedProperties({
              ...PLACE,
              event_name: TrackingContext.PUSH_PROVISIONING_SKIP,
              variant: activeWallet,
              feature: TrackingFeature.PURCHASE,
              domain: TrackingDomain.SPEND,
            })}
          />
        </>
      }
    >
      <Image source={walletPicture} style={PICTURE} />
      <FormattedMessage {...messages.title} values={values} type="Title3" center mt="xxxl" role="heading" />
      <FormattedMessage {...messages.convenience} values={values} type="Subheadline" center mt="m" />
    </WalletPage>
  );
}

const PICTURE = { width: 150, height: 150, resizeMode: 'contain' } as const;
