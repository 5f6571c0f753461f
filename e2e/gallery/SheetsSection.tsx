/*
 * Shows three ways to use a bottom sheet: with plain content, with a long list, and with further
 * overlays on top. Each sheet has its own call of the hook, which supplies the reference to attach
 * and the handlers to open and close it. The payment sheet contains the button of the time frame
 * sheet, so the second is opened from inside the first.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { FlatList } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { RadioButton } from '@/ui/controls/RadioButton';
import { TextInput } from '@/ui/forms/TextInput';
import { Box } from '@/ui/layout/Box';
import { ListItem } from '@/ui/lists/ListItem';
import { BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { StyledText } from '@/ui/text/StyledText';

/**
 * Runs from "Purchase 1" to "Purchase 40". The texts are all different, so the payment sheet can
 * use them as React keys.
 */
const purchases = Array.from({ length: 40 }, (_, index) => `Purchase ${index + 1}`);
/**
 * Must contain 'All', with which the time frame sheet starts, or no row would be checked at first.
 */
const frames = ['All', 'Daily', 'Weekly', 'Monthly'];

/** Shows how a screen uses a sheet: it calls the hook, and gives the hook's reference to the component. */
export function SheetsSection() {
  // `handleClose` is both the button's handler and `onDismiss`, so it has to cope with being
  // called again when the sheet it has just closed reports its dismissal.
  const snooze = useBottomSheetModalBehaviour();
  // A second call gives this sheet a reference of its own, so its button doesn't act on the snooze
  // sheet. `isList` goes with the child, a `FlatList` that scrolls by itself.
  const list = useBottomSheetModalBehaviour();
  return (
    <Box gap={12}>
      <Button title="Snooze" onPress={snooze.handleOpen} />
      <BottomSheetModal ref={snooze.sheetModalRef} onDismiss={snooze.handleClose}>
        <Box p="l" gap={12}>
          <StyledText type="Title3" role="heading">
            Snooze this payment?
          </StyledText>
          <StyledText>{snooze.sheetModalVisible ? 'The sheet is open.' : 'The sheet is closed.'}</StyledText>
          <Button title="Snooze now" onPress={snooze.handleClose} />
        </Box>
      </BottomSheetModal>

      <PaymentSheet />

      <Button title="Your purchases" onPress={list.handleOpen} />
      <BottomSheetModal ref={list.sheetModalRef} isList>
        <FlatList
          data={purchases}
          renderItem={({ item }) => <ListItem labelItem={<StyledText>{item}</StyledText>} bottomBorder />}
          testID="list"
        />
      </BottomSheetModal>
    </Box>
  );
}

/** Has a field, grows while it is open, and opens another sheet and a dialog over itself. */
function PaymentSheet() {
  // Only "Pay" calls `handleClose` here. `onDismiss` is used to reset the rows.
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const { control } = useForm({ defaultValues: { amount: '' } });
  // The dialog goes through the modal provider and closes with `hideModal`, which is separate from
  // the handlers of the sheet below it.
  const { showModal, hideModal } = useModal();
  // The number of purchases shown. "Show more" multiplies it by four: 2, 8, 32, then 128, where
  // `slice` stops at the 40 that exist. Dismissing the sheet sets it back to 2, so the next
  // opening starts small again.
  const [rows, setRows] = useState(2);
  return (
    <>
      <Button title="Pay now" onPress={handleOpen} />
      <BottomSheetModal ref={sheetModalRef} onDismiss={() => setRows(2)}>
        <Box p="l" gap={12}>
          <StyledText type="Title3" role="heading">
            Pay now
          </StyledText>
          {purchases.slice(0, rows).map((purchase) => (
            <StyledText key={purchase}>{purchase}</StyledText>
          ))}
          <Button title="Show more" variant="text" onPress={() => setRows(rows * 4)} />
          <TimeFrameSheet />
          <Button
            title="Ask"
            variant="secondary"
            onPress={() => showModal(<ModalBox title="Are you sure?" onClose={hideModal} />)}
          />
          <TextInput control={control} name="amount" placeholder="Amount" inputMode="decimal" autoFocus />
          <Button title="Pay" onPress={handleClose} />
        </Box>
      </BottomSheetModal>
    </>
  );
}

/**
 * Keeps the choice to itself: the payment sheet isn't told about it, and it is lost when this
 * component unmounts.
 */
function TimeFrameSheet() {
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const [chosen, setChosen] = useState('All');
  // Stores the choice and closes the sheet in one press. Choosing 'Weekly' changes the button to
  // "Time frame: Weekly" and moves the checked radio button. Pressing the current frame again just
  // closes the sheet.
  const choose = (frame: string) => {
    setChosen(frame);
    handleClose();
  };
  return (
    <>
      <Button title={`Time frame: ${chosen}`} variant="secondary" onPress={handleOpen} />
      <BottomSheetModal ref={sheetModalRef}>
        <StyledText type="Title3" role="heading" m="l">
          Choose your time frame
        </StyledText>
        {frames.map((frame) => (
          <ListItem
            key={frame}
            labelItem={<StyledText>{frame}</StyledText>}
            rightItem={<RadioButton checked={frame === chosen} containerStyle={{ marginRight: 24 }} />}
            active={frame === chosen}
            onPress={() => choose(frame)}
          />
        ))}
      </BottomSheetModal>
    </>
  );
}
