import { useIntl } from 'react-intl';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { defineMessages } from '@/i18n/defineMessages';
import { Button } from '../controls/Button';
import { Divider } from '../layout/Divider';
import { trackHelp } from './trackHelp';
import { useLiveChatFrom } from './useLiveChatFrom';

const messages = defineMessages({
  buttonText: { id: 'help.components.liveChat.buttonText', defaultMessage: 'Live Chat' },
});

interface LiveChatProps {
  /** Names the page for analytics. With it the button opens the chat itself. */
  originPage?: string;
  /** The help question that the button stands under, for analytics. */
  question?: string;
  /** Called by the button if there is no `originPage`. The caller then decides whether to open the chat. */
  onLiveChatClick?: () => void;
  divider?: boolean;
}

/** The button that leads to the live chat with support. */
export function LiveChat({ originPage, question, onLiveChatClick, divider = false }: LiveChatProps) {
  const { formatMessage } = useIntl();
  const openChatFrom = useLiveChatFrom();

  const press = () => {
    trackHelp('live_chat', {
      button_text: formatMessage(messages.buttonText),
      legacy_event_name: 'support_requested',
    });
    if (originPage) openChatFrom(originPage, question);
    else onLiveChatClick?.();
  };

  return (
    <>
      {divider && <Divider />}
      <ButtonWrapper>
        <Button variant="tertiary" title={messages.buttonText} onPress={press} testID="live-chat" />
      </ButtonWrapper>
    </>
  );
}

const ButtonWrapper = styled(View)`
  width: 100%;
  justify-content: center;
`;
