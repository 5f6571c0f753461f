import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { LoadingOverlay } from '@/navigation/overlays/LoadingOverlay';
import { V4ToastMessage } from '@/navigation/overlays/V4ToastMessage';
import { RootRouter } from '@/navigation/RootRouter';
import { PerformanceProfiler } from '@/platform/performanceProfiler';
import { SdkPagesHost } from '@/platform/sdkPages/sdkPages';
import { mixpanelTrack } from '@/services/analytics';
import { ddWarn } from '@/services/logging';
import { COUNTRY_NUMERIC_TO_ALPHA_2_CODE } from '@/shared/domain/country';
import { StatuspageProvider } from '@/shared/statuspage/StatuspageProvider';
import { useEnv } from '@/state/app/environment';
import { appSafeCountrySelector, performanceReportingSelector } from '@/state/app/selectors';
import { GestureHandlerRootView } from '@/ui/gestureViews';
import { ToolTipProvider } from '@/ui/overlays/tooltips/ToolTipProvider';

const POLL_TIME = 60_000;

/** Everything below the splash screen. */
export function AppTree() {
  const env = useEnv();
  const country = useSelector(appSafeCountrySelector);
  const isMeasured = useSelector(performanceReportingSelector);

  return (
    <PerformanceProfiler
      enabled={isMeasured}
      onReportPrepared={(report) => mixpanelTrack('performance_report', { ...report })}
      errorHandler={console.debug}
    >
      <StatuspageProvider
        devUrl={env.STATUSPAGE_STAGE_URL}
        pageId={env.STATUSPAGE_PAGE_ID}
        componentIDs={env.STATUSPAGE_COMPONENT_ID[COUNTRY_NUMERIC_TO_ALPHA_2_CODE[country]]}
        pollTime={POLL_TIME}
        errorCallback={reportStatuspage}
      >
        <GestureHandlerRootView style={StyleSheet.absoluteFill}>
          <ToolTipProvider>
            <StatusBar style="dark" verticalBarBehaviorIOS="disabled" />
            <LoadingOverlay>
              <RootRouter />
            </LoadingOverlay>
            <V4ToastMessage />
          </ToolTipProvider>
          <SdkPagesHost />
        </GestureHandlerRootView>
      </StatuspageProvider>
    </PerformanceProfiler>
  );
}

function reportStatuspage(error: unknown) {
  const { message, stack, name, cause } = error as Error;
  ddWarn(`Statuspage:: ${message}`, { message, stack, name, cause });
}
