import type { MessageDescriptor } from 'react-intl';
import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { identityMessages as messages } from './messages';
import { ReminderText, ReminderTitle } from './reminderTexts';

/** Reminds customers that they still have to verify their identity. */
export const IDVRequiredContent = () => (
  <>
    <ReminderTitle {...messages.title} />
    <ReminderText {...messages.paragraph} />
    <IDVBulletMessage message={messages.passport} />
    <IDVBulletMessage message={messages.drivingLicence} />
    <IDVBulletMessage message={messages.identityCard} />
    <ReminderText {...messages.footNote} />
  </>
);

const IDVBulletMessage = ({ message }: { message: MessageDescriptor }) => (
  <Box pl="l">
    <Bar />
    <ReminderText {...message} />
  </Box>
);

const Bar = styled(Box)`
  position: absolute;
  top: 6px;
  left: 8px;
  width: 7px;
  height: 4px;
  background-color: ${({ theme }) => theme.colors.green.dark};
`;
