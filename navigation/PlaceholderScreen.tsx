import { useNavigation, useRoute } from '@react-navigation/native';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { ScrollableBox } from '@/shared/ui/layout/ScrollableBox';
import { StyledText } from '@/shared/ui/text/StyledText';

/** Stands where a screen is still to come, and tells what that screen is given. */
export function PlaceholderScreen() {
  const { name, params = {} } = useRoute();
  const navigation = useNavigation();
  return (
    <ScrollableBox colorMode="light" p="l">
      <StyledText type="Title1" role="heading">
        {name}
      </StyledText>
      {Object.entries(params).map(([key, value]) => (
        <Box key={key} horizontal pv="m">
          <StyledText color="darkGrey" expanded>
            {key}
          </StyledText>
          <StyledText expanded>{String(value)}</StyledText>
        </Box>
      ))}
      {navigation.canGoBack() && <Button title="Back" variant="secondary" onPress={navigation.goBack} />}
    </ScrollableBox>
  );
}
