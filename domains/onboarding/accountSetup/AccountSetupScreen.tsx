import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { returnToSignIn } from '@/shared/navigation/returnToSignIn';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { signUpProductSelector } from '@/state/signUp/selectors';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { toProductLine } from '../products/productLines';
import { SEGMENTATION } from '../products/segmentation';
import { messages } from './messages';
import { SetupFailure } from './SetupFailure';
import { UndeterminedProgressBar } from './UndeterminedProgressBar';
import { useAccountSetup } from './useAccountSetup';

/** The customer waits here for the credit decision, and for their account. */
export function AccountSetupScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { countryCode } = useCountry();
  const productLine = toProductLine(useSelector(signUpProductSelector));
  const { isReady, hasFailed, retry } = useAccountSetup();
  const [isLeaving, setLeaving] = useState(false);
  useDisabledBackNavigation(navigation, !isLeaving);

  useWhen(isReady && isFocused, () => {
    if (!productLine) {
      navigation.navigate(RouteNames.CREDIT_SUCCESS);
      return;
    }
    navigation.navigate(RouteNames.PRODUCT_ASSIGNMENT, {
      ...SEGMENTATION,
      tracking_product_line: productLine,
      variant: productLine,
    });
  });
  useWhen(isLeaving, returnToSignIn);

  if (hasFailed) return <SetupFailure onRetry={retry} onLogIn={() => setLeaving(true)} />;

  const [title, description] =
    countryCode === CountryCode.US
      ? [messages.title, messages.description]
      : [messages.choosingProduct, messages.oneMoment];
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox flexGrow={1} centered justifyContent="center" p="m" pb="xl">
        <FormattedMessage {...title} type="Title1" center mb="xxl" role="heading" />
        <Icon name="BowWithArrow" color="green" colorMode="light" size={96} testID="BowAndArrow" />
        <FormattedMessage {...description} type="BodyBold" center mh="xxl" mt="xl" />
        <UndeterminedProgressBar mh="xl" mv="xl" />
      </ScrollableBox>
    </ScreenBox>
  );
}
