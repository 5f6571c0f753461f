import { useNavigation, useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { AgreementType } from '@/shared/domain/purchase';
import { getButtonTappedProperties, TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { customerNameSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { NavHeader } from '@/ui/headers/NavHeader';
import { useAnimatedKeyboardOffset } from '@/ui/hooks/useAnimatedKeyboardOffset';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { AnimatedScreenBox } from '@/ui/layout/AnimatedScreenBox';
import { Box } from '@/ui/layout/Box';
import { AgreementDocument } from './AgreementDocument';
import { agreementMessages as messages } from './messages';
import { SignatureField } from './SignatureField';
import { useOutcome } from './useOutcome';
import { useRCAAgreement } from './useRCAAgreement';
import { useSignature } from './useSignature';

/** The credit agreement that a customer signs before the first purchase with a fee. */
export function RCAAgreementTermsScreen() {
  const navigation = useNavigation();
  const { domain, feature, sub_feature, variant } = useRouteParams<'RCAAgreementTerms'>();
  const { versionOnScreen, ...agreement } = useRCAAgreement();
  const { defaultSignature } = useSelector(customerNameSelector);
  const { sign, canSign, isSettled, isSending, ...field } = useSignature(
    versionOnScreen
      ? { agreementType: AgreementType.UK_RCA_INSTORE_FEES, agreementVersion: versionOnScreen }
      : undefined,
    defaultSignature,
  );
  const { hasSigned, turnBack } = useOutcome();

  const place = {
    screen_name: TrackingScreenName.RCA_AGREEMENT_TERMS,
    domain,
    feature,
    sub_feature,
    variant,
  };
  const goBack = () => {
    trackInteractionWithMixpanel(getButtonTappedProperties({ ...place, event_name: TrackingContext.BACK }));
    turnBack();
  };

  return (
    <AnimatedScreenBox
      colorMode="light"
      expanded
      style={{ paddingBottom: useAnimatedKeyboardOffset({ insetBottomEnabled: true }) }}
    >
      <NavHeader navigation={navigation} route={useRoute()} onBack={goBack} />
      <AgreementDocument
        {...agreement}
        testID="rca-terms-pdf-container"
        loadingTestID="rca-loading-indicator"
      />
      <Box gap={16} p="m" style={ABOVE_PAGES}>
        <SignatureField {...field} />
        <Button
          title={messages.agreeWithThis}
          onPress={sign}
          // Once signed, the screen slides out: a second tap on the way must not sign again.
          disabled={!canSign || hasSigned}
          settling={!isSettled}
          activity={useLoaderShown(isSending)}
          trackingProperties={{
            ...place,
            event_name: `${place.screen_name}_${TrackingContext.RCA_AGREEMENT_SIGN}`,
          }}
          testID="rca-agreement-button"
        />
      </Box>
    </AnimatedScreenBox>
  );
}

const ABOVE_PAGES = { boxShadow: `0px -4px 10px ${generateOpacity(colors.slate, 0.1)}` };
