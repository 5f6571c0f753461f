import { useState } from 'react';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { clearMockFlags } from '@/state/mock/actions';
import { mockFlagsSelector } from '@/state/mock/selectors';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { SearchInput } from '@/ui/forms/SearchInput';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { StyledText } from '@/ui/text/StyledText';
import { PlaygroundPage } from '../PlaygroundPage';
import { FlagRow } from './FlagRow';
import { useFlags } from './useFlags';

/** Lists every flag with its current value, which a developer can replace with a mock. */
export function PlaygroundFlagsScreen() {
  const dispatch = useDispatch();
  const hasMocks = Object.keys(useSelector(mockFlagsSelector)).length > 0;
  const [isMocking, setIsMocking] = useState(hasMocks);
  const [search, setSearch] = useState('');
  const flags = useFlags(search);

  const switchMocks = (isOn: boolean) => {
    setIsMocking(isOn);
    if (!isOn && hasMocks) dispatch(clearMockFlags());
  };
  return (
    <PlaygroundPage title="LD Flags">
      <ToggleButton
        title="Enable mocks"
        value={isMocking}
        onValueChange={switchMocks}
        testID="playground-enable-mocks"
      />
      {isMocking && (
        <AnimatedBox entering={ARRIVAL} exiting={FadeOut}>
          <SearchInput
            value={search}
            onChangeText={setSearch}
            placeholder="Search toggles"
            autoCorrect={false}
            autoCapitalize="none"
            testID="playground-search-flags"
          />
        </AnimatedBox>
      )}
      <Divider />
      {search !== '' && flags.length === 0 && (
        <StyledText role="status">
          {'LD toggle '}
          <StyledText type="BodyBold">"{search}"</StyledText>
          {' not found. Try another search.'}
        </StyledText>
      )}
      <Box>
        {flags.map(([flag, value]) => (
          <FlagRow key={flag} flag={flag} value={value} isMocking={isMocking} />
        ))}
      </Box>
    </PlaygroundPage>
  );
}

const ARRIVAL = FadeIn.duration(300).delay(100);
