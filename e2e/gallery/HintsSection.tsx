/*
 * Shows two tooltips around sample content, and a box that opens a dialog when pressed. The
 * tooltips are part of this tree and take the content they belong to as children. The dialog is
 * not: its element is handed to `showModal` on a press.
 */
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { ModalContentWrapper } from '@/ui/overlays/ModalContentWrapper';
import { useModal } from '@/ui/overlays/ModalProvider';
import { ToolTip } from '@/ui/overlays/tooltips/ToolTip';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/**
 * The tooltips stand in boxes of fixed height, 220 and 160, so what follows keeps its place
 * whatever room a tooltip takes.
 */
export function HintsSection() {
  // A hook can only be called while rendering, so `showModal` is taken here and the press handler
  // closes over it.
  const { showModal } = useModal();
  return (
    <Section title="Overlays">
      <Box height={220}>
        <ToolTip
          label="gallery"
          title="Your credit limit"
          text="Tap here to see how to raise it."
          arrowPadding="l"
        >
          <Box p="m" backgroundColor="#E9FAF3" borderRadius={12}>
            <StyledText>Available to spend</StyledText>
            <StyledText type="Title1">£240.00</StyledText>
          </Box>
        </ToolTip>
      </Box>
      <Box height={160}>
        <ToolTip label="dimmed" text="This one dims the screen around it." darkenBackground>
          <Box p="m" colorMode="light" borderRadius={12}>
            <StyledText>The next hint</StyledText>
          </Box>
        </ToolTip>
      </Box>
      <SelectableBox
        testID="show-modal"
        p="m"
        onPress={() =>
          showModal(
            <ModalContentWrapper title="Match your refund">
              <StyledText>Choose the purchase that this refund belongs to.</StyledText>
            </ModalContentWrapper>,
          )
        }
      >
        <StyledText type="BodyBold">Show a dialog</StyledText>
      </SelectableBox>
    </Section>
  );
}
