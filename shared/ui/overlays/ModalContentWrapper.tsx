import type { ReactNode } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { LegacyStyledText } from '../text/LegacyStyledText';
import { useModal } from './ModalProvider';

interface ModalContentWrapperProps {
  /** The close button and the title. */
  showHeader?: boolean;
  title?: ReactNode;
  children?: ReactNode;
  /** For content with text fields: it does not scroll by itself. */
  keyboardAware?: boolean;
  testID?: string;
}

/** The content of a dialog of the older screens. */
export function ModalContentWrapper({
  showHeader = true,
  title,
  children,
  keyboardAware = false,
  testID,
}: ModalContentWrapperProps) {
  const { hideModal } = useModal();
  const content = (
    <>
      {showHeader && (
        <TitleContainer>
          <CloseButton onPress={hideModal} testID="close-modal-button" aria-label="Close">
            <Icon name="Close" size={18} color="darkGrey" />
          </CloseButton>
          {title && <Title type="H3">{title}</Title>}
        </TitleContainer>
      )}
      {children}
    </>
  );
  return keyboardAware ? (
    <KAContentContainer testID={testID}>{content}</KAContentContainer>
  ) : (
    <ContentContainer testID={testID}>{content}</ContentContainer>
  );
}

const { height } = Dimensions.get('window');

const ContentContainer = styled(ScrollView).attrs({ showsVerticalScrollIndicator: false, bounces: false })`
  flex-grow: 0;
  max-height: ${height * 0.8}px;
`;

const KAContentContainer = styled(View)`
  max-height: ${height * 0.85}px;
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
