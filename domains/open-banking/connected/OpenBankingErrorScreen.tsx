import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { errorMessages as messages } from './messages';

/** Tells the customer that their bank account couldn't be connected. */
export function OpenBankingErrorScreen() {
  const navigation = useNavigation();
  const { getS3URL } = useCountry();
  return (
    <ScreenBox colorMode="light" expanded p="m" insetBottomEnabled>
      <ScrollableBox expanded bounces={false}>
        <FormattedMessage
          {...messages.title}
          type="LargeTitle"
          role="heading"
          testID="open-banking-error-title"
        />
        <PictureRoom aspectRatio={343 / 290}>
          <RemoteImage
            source={{ uri: getS3URL({ fileName: 'open_banking_error.png' }) }}
            style={StyleSheet.absoluteFill}
            testID="open-banking-error-image"
          />
        </PictureRoom>
        <FormattedMessage {...messages.description} mb="m" testID="open-banking-error-description" />
        <FormattedMessage
          {...messages.descriptionNewLine}
          mb="m"
          testID="open-banking-error-description-new-line"
        />
      </ScrollableBox>
      <Button
        title={messages.tryAgain}
        onPress={() => navigation.navigate(RouteNames.OPEN_BANKING_SELECT_BANK)}
        mb="m"
        testID="open-banking-error-retry-btn"
      />
      <Button
        variant="secondary"
        title={messages.continueShopping}
        onPress={() => navigate(...destinations.dashboard())}
        testID="open-banking-error-continue-btn"
      />
    </ScreenBox>
  );
}
