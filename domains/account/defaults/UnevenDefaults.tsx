import { useIntl } from 'react-intl';
import { Button } from '@/shared/ui/controls/Button';
import { InfoBox } from '@/shared/ui/feedback/InfoBox';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { unevenMessages as messages } from './messages';
import type { PurchaseDefault } from './usePurchaseDefault';

/** Says that the default on the screen isn't that of all purchases, and offers to make it so. */
export function UnevenDefaults({
  isUneven,
  isSaving,
  isBNPL,
  setForAll,
}: Pick<PurchaseDefault, 'isUneven' | 'isSaving' | 'isBNPL' | 'setForAll'>) {
  const { formatMessage } = useIntl();
  if (!isUneven || isSaving) return null;
  return (
    <InfoBox mb="l" role="alert" testID="uneven-defaults">
      <FormattedMessage {...messages.notForAll} values={{ isBNPL }} type="Subheadline" />
      <Button
        title={formatMessage(messages.setForAll, { isBNPL })}
        variant="secondary"
        onPress={setForAll}
        mt="s"
        testID="set-for-all-button"
      />
    </InfoBox>
  );
}
