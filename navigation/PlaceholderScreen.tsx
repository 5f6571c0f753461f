import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { Divider } from '@/shared/ui/layout/Divider';
import { ScreenBox } from '@/shared/ui/layout/ScreenBox';
import { StyledText } from '@/shared/ui/text/StyledText';

/** Stands where a screen is still to come, and tells what that screen is given. */
export function PlaceholderScreen({ children }: { children?: ReactNode }) {
  const { name, params = {} } = useRoute();
  const navigation = useNavigation();
  return (
    <ScreenBox colorMode="light" expanded p="l" insetTopEnabled insetBottomEnabled>
      <Box expanded justifyContent="center">
        <StyledText type="Title1" center mb="l" role="heading">
          {name}
        </StyledText>
        {Object.entries(params).map(([key, value]) => (
          <Box key={key}>
            <Divider />
            <Box horizontal pv="m">
              <StyledText color="darkGrey" expanded>
                {key}
              </StyledText>
              <StyledText>{JSON.stringify(value)}</StyledText>
            </Box>
          </Box>
        ))}
        {children}
      </Box>
      {navigation.canGoBack() && <Button title="Back" variant="secondary" onPress={navigation.goBack} />}
    </ScreenBox>
  );
}
