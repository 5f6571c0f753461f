import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetView,
  BottomSheetModal as Sheet,
  type BottomSheetModalProps as SheetProps,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { noFocusRing } from '../controls/focusRing';
import { CardStyle } from '../layout/styleFragments';
import { spacing } from '../theme/spacing';
import { useDialogFocus } from './useDialogFocus';

export interface BottomSheetHandle {
  present: () => void;
  dismiss: () => void;
}

interface BottomSheetModalProps extends Omit<SheetProps, 'children'> {
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
  /** Space below the content, in points; by default the device's own. */
  insetBottom?: number;
}

/** Slides up over the screen, as high as its content. */
export function BottomSheetModal({
  ref,
  children,
  insetBottom,
  onChange,
  onDismiss,
  ...sheet
}: BottomSheetModalProps) {
  const { bottom } = useSafeAreaInsets();
  // A list scrolls within a sheet of fixed height; any other sheet is as high as its content.
  const isFixed = sheet.snapPoints !== undefined;
  const Area = isFixed ? View : BottomSheetView;
  const fill = isFixed && styles.fill;
  const platformSheet = useRef<Sheet>(null);
  const isWanted = useRef(false);
  const isOpen = useRef(false);

  // The platform's sheet never opens again once it has been dismissed before it was open.
  const dismiss = () => {
    isWanted.current = false;
    if (isOpen.current) platformSheet.current?.dismiss();
  };
  useImperativeHandle(ref, () => ({
    present: () => {
      isWanted.current = true;
      platformSheet.current?.present();
    },
    dismiss,
  }));
  const changed: SheetProps['onChange'] = (index, position, type) => {
    isOpen.current ||= index >= 0;
    if (index >= 0 && !isWanted.current) dismiss();
    onChange?.(index, position, type);
  };
  const dismissed = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    onDismiss?.();
  };

  return (
    <Sheet
      // Its content is what a screen reader reads, not the sheet as one whole.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      handleComponent={Handle}
      backdropComponent={Backdrop}
      backgroundComponent={Surface}
      enableDynamicSizing={!isFixed}
      {...sheet}
      ref={platformSheet}
      onChange={changed}
      onDismiss={dismissed}
    >
      <Area style={[{ paddingBottom: insetBottom || bottom || spacing.values.s }, fill]}>
        <Content onClose={dismiss} style={fill}>
          {children}
        </Content>
      </Area>
    </Sheet>
  );
}

interface ContentProps {
  onClose: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Content = ({ onClose, style, children }: ContentProps) => (
  <View
    ref={useDialogFocus(onClose)}
    role="dialog"
    aria-modal
    aria-label="Dialog"
    tabIndex={-1}
    style={[noFocusRing, style]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} opacity={0.4} appearsOnIndex={0} disappearsOnIndex={-1} />
);

const Handle = () => <TinyBar />;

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
