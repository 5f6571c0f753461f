import { useDispatch } from 'react-redux';
import type { FlagKey } from '@/services/flags/flagKeys';
import type { FlagValue } from '@/state/flags/types';
import { setMockFlag } from '@/state/mock/actions';
import { Toggle } from '@/ui/controls/Toggle';
import { Divider } from '@/ui/layout/Divider';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';

interface FlagRowProps {
  flag: FlagKey;
  value: FlagValue;
  isMocking: boolean;
}

export function FlagRow({ flag, value, isMocking }: FlagRowProps) {
  const dispatch = useDispatch();
  const isOn = Boolean(value);
  return (
    <>
      <SelectableBox
        {...(isMocking && {
          role: 'switch',
          'aria-checked': isOn,
          onPress: () => dispatch(setMockFlag({ flag, value: !isOn })),
        })}
        horizontal
        centered
        gap={16}
        minHeight={56}
        pv="s"
        testID={`flag-${flag}`}
      >
        <StyledText expanded>{`${flag}:`}</StyledText>
        {isMocking ? (
          <Toggle value={isOn} />
        ) : (
          <StyledText type="BodyBold" color={isOn ? 'green' : 'red'} colorMode="light">
            {String(value)}
          </StyledText>
        )}
      </SelectableBox>
      <Divider />
    </>
  );
}
