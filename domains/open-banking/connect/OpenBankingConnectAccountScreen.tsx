import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { connectMessages as messages } from './messages';

/** Invites the customer to connect a bank account for a higher limit. */
export function OpenBankingConnectAccountScreen() {
  const { navigate } = useNavigation();
  const { getS3URL } = useCountry();
  return (
    <ScreenBox colorMode="light" expanded p="m" insetBottomEnabled>
      <ScrollableBox expanded bounces={false}>
        <FormattedMessage {...messages.title} type="LargeTitle" role="heading" />
        <PictureRoom>
          <RemoteImage
            source={{ uri: getS3URL({ fileName: 'open_banking_connect_account.png' }) }}
            style={StyleSheet.absoluteFill}
          />
        </PictureRoom>
        <FormattedMessage {...messages.description} mb="m" />
        <FormattedMessage {...messages.descriptionNewLine} mb="m" />
        <FormattedMessage {...messages.footnote} type="Caption" color="darkGrey" mb="m" />
      </ScrollableBox>
      <Button
        title={messages.connectNow}
        onPress={() => navigate(RouteNames.OPEN_BANKING_SELECT_BANK)}
        testID="open-banking-connect-btn"
      />
    </ScreenBox>
  );
}
