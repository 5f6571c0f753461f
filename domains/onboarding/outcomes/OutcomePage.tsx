import type { MessageDescriptor } from 'react-intl';
import { Icon } from '@/ui/icons/Icon';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface OutcomePageProps {
  messages: Record<'title' | 'text', MessageDescriptor>;
  iconTestID?: string;
}

/** The last page for an applicant who has to wait: Varbo will get in touch. */
export const OutcomePage = ({ messages, iconTestID }: OutcomePageProps) => (
  <ScreenBox colorMode="light" expanded insetBottomEnabled>
    <ScrollableBox flexGrow={1} centered justifyContent="center" p="l">
      <Icon name="Envelope" color="green" colorMode="dark" width={95} height={75} testID={iconTestID} />
      <FormattedMessage {...messages.title} type="Title1" center mt="l" mb="m" role="heading" />
      <FormattedMessage {...messages.text} color="darkGrey" center />
    </ScrollableBox>
  </ScreenBox>
);
