import { useNavigation } from '@react-navigation/native';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { NavHeader } from '@/ui/headers/NavHeader';
import { Box } from '@/ui/layout/Box';

/** Stands in for a shop's page from the tap on the shop until the page is there. */
export function RetailerArrival() {
  const navigation = useNavigation();
  return (
    <Box colorMode="light" expanded>
      <NavHeader navigation={navigation} onBack={navigation.goBack} />
      <LoadingIndicator fullscreen colorMode="light" testID="retailer-loading-indicator" />
    </Box>
  );
}
