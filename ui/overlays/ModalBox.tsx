import { type ComponentProps, type ReactElement, type ReactNode, useContext, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { spacing } from '@/shared/theme/spacing';
import { TouchableIcon } from '../controls/TouchableIcon';
import { LoadingIndicator } from '../feedback/LoadingIndicator';
import { Box } from '../layout/Box';
import { reachable } from '../layout/reachable';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import { OwnBoxContext } from './ModalView';
import { TapShield } from './TapShield';

interface ModalBoxProps {
  icon?: ReactElement;
  title?: TextValue;
  description?: TextValue;
  /** Under the description. */
  children?: ReactNode;
  /** At the bottom. */
  buttons?: ReactNode;
  /** Called by the close button. */
  onClose?: () => void;
  /** Shows the close button at the top. */
  showHeader?: boolean;
  /** Shows a loading indicator in place of the content. The dialog keeps its size. */
  isLoading?: boolean;
  containerStyle?: ComponentProps<typeof Box>;
  testID?: string;
}

/** The white box of a dialog, to be shown with `showModal`. It scrolls where the screen is too small for it. */
export function ModalBox({
  icon,
  title,
  description,
  children,
  buttons,
  onClose,
  showHeader = true,
  isLoading = false,
  containerStyle,
  testID,
}: ModalBoxProps) {
  const titleText = useTextValue(title);
  const descriptionText = useTextValue(description);
  const setHasOwnBox = useContext(OwnBoxContext);
  useLayoutEffect(() => setHasOwnBox(true), [setHasOwnBox]);

  return (
    <Box
      colorMode="light"
      borderRadius={20}
      overflow="hidden"
      flexShrink={1}
      testID={testID}
      {...containerStyle}
    >
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {showHeader && (
          <Box alignItems="flex-end" m="xxs" minHeight={CLOSE_SIZE}>
            {!isLoading && (
              <TouchableIcon
                iconName="Close"
                size={CLOSE_SIZE}
                colorMode="light"
                testID="modal-close-icon"
                accessibilityLabel="Close"
                onPress={onClose}
              />
            )}
          </Box>
        )}
        <Box centered opacity={isLoading ? 0 : 1} {...reachable(!isLoading)}>
          {icon && <Box mv="l">{icon}</Box>}
          {titleText && (
            <StyledText type="Title3" center mt={icon ? undefined : 'xl'} mb="m" mh="xl" role="heading">
              {titleText}
            </StyledText>
          )}
          {descriptionText && (
            <StyledText center mb="m" mh="m" color={titleText ? 'darkGrey' : 'slate'}>
              {descriptionText}
            </StyledText>
          )}
          {children}
          {buttons && (
            <Box mt="m" alignSelf="stretch" gap={8}>
              {buttons}
            </Box>
          )}
        </Box>
      </ScrollView>
      {isLoading && (
        <TapShield>
          <LoadingIndicator fullscreen />
        </TapShield>
      )}
    </Box>
  );
}

const CLOSE_SIZE = 14;

const styles = StyleSheet.create({ scroll: { flexGrow: 0 }, content: { padding: spacing.values.m } });
