import type { ReactElement } from 'react';
import type { MessageDescriptor } from 'react-intl';
import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface EducationTileProps {
  icon: ReactElement;
  title: MessageDescriptor;
  subtitle: MessageDescriptor;
  caption: MessageDescriptor;
  /** The values for the caption's placeholders. */
  values: Record<string, string | undefined>;
}

export const EducationTile = ({ icon, title, subtitle, caption, values }: EducationTileProps) => (
  <EducationBox>
    <Box horizontal gap={8}>
      {icon}
      <FormattedMessage {...title} type="BodyBold" expanded />
    </Box>
    <FormattedMessage {...subtitle} />
    <FormattedMessage {...caption} values={values} type="Caption" />
  </EducationBox>
);

const EducationBox = styled(Box).attrs({ p: 'm', mb: 'm', gap: 8 })`
  width: 97%;
  border: 2px solid ${({ theme }) => theme.colors.paleGreen};
  border-radius: 12px;
`;
