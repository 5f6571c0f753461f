import { ScrollView } from 'react-native';
import { Button } from '@/shared/ui/controls/Button';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { BottomSheetModal } from '@/shared/ui/overlays/BottomSheetModal';
import { ModalBox } from '@/shared/ui/overlays/ModalBox';
import { useModal } from '@/shared/ui/overlays/ModalProvider';
import { useBottomSheetModalBehaviour } from '@/shared/ui/overlays/useBottomSheetModalBehaviour';
import { StyledText } from '@/shared/ui/text/StyledText';

export function OverlaysSection() {
  const { sheetModalRef, sheetModalVisible, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const list = useBottomSheetModalBehaviour();
  const { showModal, hideModal } = useModal();
  const dialog = (
    <ModalBox
      icon={<Icon name="CheckMarkCircle" color="green" colorMode="dark" size={48} />}
      title="Payment approved"
      description="You can now return to the shop."
      onClose={hideModal}
      buttons={
        <>
          <Button title="Continue" onPress={hideModal} />
          <Button title="Not right now" variant="secondary" onPress={hideModal} />
        </>
      }
      testID="dialog"
    />
  );
  return (
    <Box gap={12} p="m" backgroundColor="#00000033">
      {dialog}
      <ModalBox description="Without a title" onClose={() => {}} />
      <ModalBox title="Loading" description="Keeps its room" isLoading buttons={<Button title="Hidden" />} />
      <Button
        title="Open the dialog"
        onPress={() => showModal(dialog, { useDefaultContainer: false })}
        testID="open-dialog"
      />
      <Button title="Open the sheet" onPress={handleOpen} testID="open-sheet" />
      <Button title="Open a sheet of fixed height" onPress={list.handleOpen} testID="open-list" />
      <BottomSheetModal ref={list.sheetModalRef} snapPoints={[300]} onDismiss={list.handleClose}>
        <ScrollView testID="list">
          {Array.from({ length: 20 }, (_, index) => `Purchase ${index + 1}`).map((purchase) => (
            <StyledText key={purchase} m="m">
              {purchase}
            </StyledText>
          ))}
        </ScrollView>
      </BottomSheetModal>
      <BottomSheetModal ref={sheetModalRef} onDismiss={handleClose}>
        <Box p="l" gap={12} testID="sheet">
          <StyledText type="Title3">Snooze this payment?</StyledText>
          <StyledText>{sheetModalVisible ? 'The sheet is open.' : 'The sheet is closed.'}</StyledText>
          <Button title="Snooze" onPress={handleClose} testID="close-sheet" />
        </Box>
      </BottomSheetModal>
    </Box>
  );
}
