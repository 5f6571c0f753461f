import type { MessageDescriptor } from 'react-intl';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface ScreenTitleProps {
  title: MessageDescriptor;
  testID: string;
}

/** Shows the title on the screen itself if there is no header above it. */
export function ScreenTitle({ title, testID }: ScreenTitleProps) {
  const { headerInsideScreen } = useRouteParams<'AddressSearchPage'>();
  if (!headerInsideScreen) return null;
  return <FormattedMessage {...title} type="Title3" center mb="m" role="heading" testID={testID} />;
}
