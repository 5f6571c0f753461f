/*
 * Shows modal boxes in two ways: drawn directly on the page, and opened through the modal
 * provider. The same `dialog` element serves both, so the two results can be compared.
 */
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { useModal } from '@/ui/overlays/ModalProvider';

export function OverlaysSection() {
  const { showModal, hideModal } = useModal();
  // Closing and both buttons call `hideModal`, also in the copy drawn on the page, so that
  // function can be called while no modal is open.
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
  // The sentence has 40 characters with its final space, which keeps the copies apart, so 20
  // copies make a description of 800.
  const longDialog = (
    <ModalBox
      title="Terms"
      description={'You pay in four parts, two weeks apart. '.repeat(20)}
      onClose={hideModal}
      buttons={<Button title="Agree" onPress={hideModal} />}
      testID="long-dialog"
    />
  );
  // The last two digits of the background are its opacity: hexadecimal 33 is 51 of 255, or 20%
  // black.
  return (
    <Box gap={12} p="m" backgroundColor="#00000033">
      {dialog}
      <ModalBox description="Without a title" onClose={() => {}} />
      <ModalBox title="Loading" description="Keeps its room" isLoading buttons={<Button title="Hidden" />} />
      <Button title="Open the dialog" onPress={() => showModal(dialog)} />
      <Button title="Open a long dialog" onPress={() => showModal(longDialog)} />
    </Box>
  );
}
