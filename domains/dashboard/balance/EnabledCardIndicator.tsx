import { useECJ } from '@/domains/enable-card/useECJ';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { RetailerIcon } from '@/ui/retailer/RetailerIcon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LogoContainer } from './LogoContainer';
import { indicatorMessages as messages } from './messages';
import { useEnabledCard } from './useEnabledCard';

const LOGO_SIZE = 24;

/** Tells whether the Varbo card is enabled, and where. It leads to the purchase, or to the start of one. */
export function EnabledCardIndicator() {
  const { navigateToECJ } = useECJ();
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const { isEnabled, isAnywhere, words, params } = useEnabledCard();

  if (isExpressOn && !isEnabled) return null;
  return (
    <>
      <SelectableBox
        horizontal
        centered
        ph="m"
        pv="s"
        width="100%"
        minHeight={44}
        activeOpacity={0.05}
        onPress={() => navigateToECJ(params)}
        testID="enabled-card-indicator"
      >
        <Box mr="s">
          {isEnabled ? (
            <LogoContainer size={LOGO_SIZE} isVarboAnywhere={isAnywhere}>
              <RetailerIcon size={LOGO_SIZE} varboAnywhere={isAnywhere} imageUrl={params.retailerLogo} />
            </LogoContainer>
          ) : (
            <Icon name="CreditCard" size={20} />
          )}
        </Box>
        {isEnabled ? (
          <FormattedMessage {...messages.cardEnabled} values={words} type="CaptionBold" expanded />
        ) : (
          <FormattedMessage {...messages.enableCard} type="CaptionBold" expanded />
        )}
      </SelectableBox>
      <Divider />
    </>
  );
}
