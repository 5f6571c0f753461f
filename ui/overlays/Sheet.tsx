import BottomSheet, { type BottomSheetBackgroundProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, Keyboard, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { readFrom } from '@/platform/screenReader';
import { spacing } from '@/shared/theme/spacing';
import { CardStyle } from '../layout/styleFragments';
import { Dialog } from './Dialog';
import { Dimmer } from './Dimmer';
import { SheetContent } from './SheetContent';
import { SLIDE } from './slide';

export interface SheetProps extends Omit<BottomSheetProps, 'onClose' | 'children'> {
  /** Whether the sheet holds a list, which scrolls by itself. Any other content is put into a scroll view. */
  isList?: boolean;
  /** The sheet's heights. By default a list gets most of the screen, and any other sheet is as high as its content. */
  snapPoints?: BottomSheetProps['snapPoints'];
  /** Stays in reach at the lower edge, while the content scrolls behind it. Not for lists or text fields. */
  footer?: ReactNode;
  /** Space below the content, in points; by default the device's bottom inset. */
  insetBottom?: number;
  /** What the device's back button does in place of closing the sheet. */
  onBack?: () => void;
  closing: boolean;
  /** Called when the customer wants to close the sheet, and whenever it begins to slide down. */
  onClose: () => void;
  /** Called once the sheet has slid down. */
  onClosed: () => void;
  children?: ReactNode;
}

const CLOSED = -1;
const LIST_HEIGHT = ['80%'];
/** In milliseconds. A closing sheet is taken away after this time, even if its animation hasn't ended. */
const LONGEST_SLIDE = 1000;

/** A sheet, from its opening until it has closed. Each opening draws a new one. */
export function Sheet({
  isList = false,
  snapPoints = isList ? LIST_HEIGHT : undefined,
  footer,
  insetBottom,
  onBack,
  closing,
  onClose,
  onClosed,
  onAnimate,
  // A finger on a list scrolls the list, and must not drag the sheet as well.
  enableContentPanningGesture = !isList,
  children,
  ...sheet
}: SheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const platformSheet = useRef<BottomSheet>(null);
  const content = useRef<HostInstance>(null);
  const height = useSharedValue(CLOSED);
  // False at first: the screen dims right after the tap, and the sheet is drawn a moment later.
  const isDue = useDeferredValue(true, false);
  const hasMoved = useRef(false);
  const closed = useEffectEvent(onClosed);

  useEffect(() => {
    if (!closing) return;
    if (!hasMoved.current) return closed();
    Keyboard.dismiss();
    platformSheet.current?.close();
    const timer = setTimeout(closed, LONGEST_SLIDE);
    return () => clearTimeout(timer);
  }, [closing]);

  const moves: BottomSheetProps['onAnimate'] = (from, to, ...positions) => {
    hasMoved.current = true;
    if (to === CLOSED) onClose();
    else if (from === CLOSED) readFrom(content.current);
    onAnimate?.(from, to, ...positions);
  };

  return (
    <Dialog onClose={onClose} onBack={onBack} closing={closing}>
      <Dimmer height={height} closing={closing} onPress={() => platformSheet.current?.close()} />
      {isDue && (
        <BottomSheet
          // Otherwise a screen reader would read out the sheet as one whole, not the parts of its content.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          handleComponent={enableContentPanningGesture ? Handle : RoomyHandle}
          animatedIndex={height}
          backgroundComponent={Surface}
          animationConfigs={SLIDE}
          topInset={top + spacing.values.l}
          enablePanDownToClose
          snapPoints={snapPoints}
          enableDynamicSizing={!snapPoints}
          enableContentPanningGesture={enableContentPanningGesture}
          keyboardBlurBehavior="restore"
          {...sheet}
          ref={platformSheet}
          onAnimate={moves}
          onClose={onClosed}
        >
          <SheetContent
            ref={content}
            isList={isList}
            isClosing={closing}
            footer={footer}
            room={insetBottom || bottom || spacing.values.s}
          >
            {children}
          </SheetContent>
        </BottomSheet>
      )}
    </Dialog>
  );
}

const Handle = () => <TinyBar />;

/** A handle with more room for a finger: on such a sheet, dragging the content doesn't move the sheet. */
const RoomyHandle = () => <TinyBar style={{ marginBottom: spacing.values.m }} />;

const Surface = styled(View)<BottomSheetBackgroundProps>`
  ${CardStyle}
  background-color: ${({ theme }) => theme.colors.white};
`;

const TinyBar = styled(View)`
  align-self: center;
  width: ${({ theme }) => theme.spacing.px.xxl};
  height: ${({ theme }) => theme.spacing.px.xs};
  margin-top: ${({ theme }) => theme.spacing.px.s};
  border-radius: ${({ theme }) => theme.spacing.px.xs};
  background-color: ${({ theme }) => theme.colors.darkGrey};
`;
