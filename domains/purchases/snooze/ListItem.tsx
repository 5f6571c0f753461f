import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

/** A list item with a short bar as its bullet. */
export const ListItem = (props: ComponentProps<typeof FormattedMessage>) => (
  <Box role="listitem" horizontal mb="xs">
    <ListItemHyphen />
    <FormattedMessage {...props} expanded />
  </Box>
);

const ListItemHyphen = styled(Box).attrs({ mr: 's' })`
  width: 5px;
  height: 2px;
  margin-top: 10px;
  background-color: ${({ theme }) => theme.colors.green.dark};
`;
