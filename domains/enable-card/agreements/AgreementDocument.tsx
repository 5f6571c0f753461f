import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { PdfView } from '@/platform/pdf/PdfView';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { agreementMessages as messages } from './messages';

interface PagesProps {
  /** Where the downloaded file is stored. */
  path: string;
  onRefresh: () => void;
  /** Called with true once the agreement can be read, and with false if it can't be shown. */
  onView?: (isShown: boolean) => void;
  testID: string;
  loadingTestID: string;
}

interface AgreementDocumentProps extends Omit<PagesProps, 'path'> {
  /** Null while the agreement is being fetched. */
  path: string | null;
  hasFailed: boolean;
}

/** An agreement to read. Pulling it down fetches it again. */
export function AgreementDocument({ path, hasFailed, ...pages }: AgreementDocumentProps) {
  if (hasFailed) return <Failure onRefresh={pages.onRefresh} />;
  if (!path) return <LoadingIndicator fullscreen colorMode="light" testID={pages.loadingTestID} />;
  return <Pages path={path} {...pages} />;
}

function Pages({ path, onRefresh, onView, testID, loadingTestID }: PagesProps) {
  const { formatMessage } = useIntl();
  const [view, setView] = useState<'opening' | 'shown' | 'broken'>('opening');
  if (view === 'broken') return <Failure onRefresh={onRefresh} />;

  const labels = {
    title: formatMessage(messages.document),
    larger: formatMessage(messages.larger),
    smaller: formatMessage(messages.smaller),
  };
  const turn = (next: 'shown' | 'broken') => {
    setView(next);
    onView?.(next === 'shown');
  };
  return (
    <Box expanded testID={testID}>
      <PdfView
        path={path}
        labels={labels}
        onShown={() => turn('shown')}
        onBroken={() => turn('broken')}
        onPull={onRefresh}
      />
      {view === 'opening' && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingIndicator fullscreen colorMode="light" testID={loadingTestID} />
        </View>
      )}
    </Box>
  );
}

const Failure = ({ onRefresh }: Pick<PagesProps, 'onRefresh'>) => (
  <ScrollableBox
    colorMode="light"
    expanded
    justifyContent="center"
    p="l"
    refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
  >
    <LoadFailure message={messages.notShown} onRetry={onRefresh} />
  </ScrollableBox>
);
