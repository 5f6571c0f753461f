import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Label } from '../controls/PillButtonFrame';
import { Icon } from '../icons/Icon';
import { Box } from '../layout/Box';
import { RemoteImage } from './RemoteImage';

interface CircleRetailerProps {
  name?: string;
  logo?: string;
  /** Where the logo stands; begins every test id. */
  location: string;
  size: number;
}

/** A retailer's logo on a white disc, with the name beneath when it is given. */
export function CircleRetailer({ name, logo, location, size }: CircleRetailerProps) {
  const [failed, setFailed] = useState<string>();
  return (
    <Box width={size} testID={`${location}-circle-retailer`}>
      <CardWrapper size={size}>
        {logo && logo !== failed ? (
          <CardImage
            resizeMode="contain"
            source={{ uri: logo }}
            onError={() => setFailed(logo)}
            testID={`${location}-retailer-logo`}
          />
        ) : (
          <Icon
            name="CircleRetailerPlaceholderLogo"
            size={size}
            testID={`${location}-retailer-placeholder-logo`}
          />
        )}
      </CardWrapper>
      {name ? (
        <Box centered mt="s">
          <RetailerName numberOfLines={1} testID={`${location}-retailer-name`}>
            {name}
          </RetailerName>
        </Box>
      ) : null}
    </Box>
  );
}

const CardWrapper = styled(View)<{ size: number }>`
  width: ${({ size }) => size}px;
  height: ${({ size }) => size}px;
`;

const CardImage = styled(RemoteImage)`
  position: absolute;
  width: 100%;
  height: 100%;
  border-radius: 37px;
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  background-color: ${({ theme }) => theme.colors.white};
`;

const RetailerName = styled(Label).attrs({ type: 'Caption', color: 'slate' })``;
