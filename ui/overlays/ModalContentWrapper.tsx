import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { HitRoom } from '../controls/HitRoom';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { LegacyStyledText } from '../text/LegacyStyledText';
import { useModal } from './ModalProvider';

interface ModalContentWrapperProps {
  /** The close button and the title. */
  showHeader?: boolean;
  title?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

/** The content of a dialog of the older screens. */
export function ModalContentWrapper({
  showHeader = true,
  title,
  children,
  testID,
}: ModalContentWrapperProps) {
  const { hideModal } = useModal();
  return (
    <ContentContainer testID={testID}>
      {showHeader && (
        <TitleContainer>
          <CloseButton onPress={hideModal} testID="close-modal-button" aria-label="Close">
            <HitRoom />
            <Icon name="Close" size={18} color="darkGrey" />
          </CloseButton>
          {title && (
            <Title type="H3" role="heading">
              {title}
            </Title>
          )}
        </TitleContainer>
      )}
      {children}
    </ContentContainer>
  );
}

/** Reaches to the edges of the box around it. Otherwise it would cut off the area where the close button can be hit. */
const ContentContainer = styled(ScrollView).attrs({
  contentContainerStyle: { padding: 20 },
  showsVerticalScrollIndicator: false,
  bounces: false,
  keyboardShouldPersistTaps: 'handled',
})`
  flex-grow: 0;
  margin: -20px;
`;

const TitleContainer = styled(View)`
  flex-direction: row-reverse;
  margin-bottom: 8px;
`;

const Title = styled(LegacyStyledText)`
  flex: 1;
`;

const CloseButton = styled(TouchArea)`
  align-self: flex-start;
  margin-left: 10px;
  padding: 3px;
`;
