import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { TouchableIcon } from '../controls/TouchableIcon';
import { type TextValue, useTextValue } from '../text/TextValue';
import { type SpacingProps, SpacingStyle } from '../theme/spacing';
import { ControlledTextInput, type FieldProps } from './ControlledTextInput';
import { FieldCaption, type FieldCaptionProps } from './FieldCaption';

interface Scrollable {
  scrollTo(options: { y: number; animated: boolean }): void;
}

interface BoxProps extends SpacingProps {
  /** Takes the free room. */
  expanded?: boolean;
}

interface TextInputProps<Values extends FieldValues>
  extends Omit<FieldProps, 'style' | 'name'>,
    Omit<FieldCaptionProps, 'testID'>,
    BoxProps {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** The form's rule. */
  required?: boolean;
  /** The label, which rises above the text. */
  placeholder?: TextValue;
  activePlaceholder?: TextValue;
  /** Marks the field without a caption. */
  hasError?: boolean;
  /** Keeps a secret hidden for good. */
  withoutShowHideButton?: boolean;
  /** Is scrolled so that the field stays above the keyboard. */
  scrollRef?: RefObject<Scrollable | null>;
  /** How far below the top the field then stands, in points. */
  scrollOffset?: number;
  style?: StyleProp<ViewStyle>;
}

const SCROLL_DELAY = 250;

function FormTextInput<Values extends FieldValues>({
  control,
  name,
  required,
  placeholder,
  activePlaceholder,
  errorMessage,
  successMessage,
  hideErrorMessage,
  hasError = false,
  secureTextEntry = false,
  withoutShowHideButton = false,
  scrollRef,
  scrollOffset = 100,
  onFocus,
  onLayout,
  testID,
  style,
  ...input
}: TextInputProps<Values>) {
  const { field, fieldState } = useController({ control, name, rules: { required } });
  const [isHidden, setIsHidden] = useState(true);
  const frame = useRef<HostInstance>(null);
  const pageY = useRef(0);

  const measure: typeof onLayout = (event) => {
    onLayout?.(event);
    if (!scrollRef) return;
    frame.current?.measure((_x, _y, _width, _height, _pageX, y) => {
      pageY.current = y;
    });
  };
  const scrollIntoView: typeof onFocus = (event) => {
    onFocus?.(event);
    if (!scrollRef) return;
    // The keyboard has to be there first.
    setTimeout(
      () => scrollRef.current?.scrollTo({ y: pageY.current - scrollOffset, animated: true }),
      SCROLL_DELAY,
    );
  };

  return (
    <View ref={frame} onLayout={measure} style={style}>
      <ControlledTextInput
        autoCorrect={!secureTextEntry}
        {...input}
        name={name}
        value={field.value ?? ''}
        onChange={field.onChange}
        onBlur={field.onBlur}
        controllerRef={field.ref}
        onFocus={scrollIntoView}
        isDirty={fieldState.isDirty}
        hasError={hasError || Boolean(errorMessage)}
        placeholder={useTextValue(placeholder)}
        activePlaceholder={useTextValue(activePlaceholder)}
        secureTextEntry={secureTextEntry && (isHidden || withoutShowHideButton)}
        testID={testID}
        right={
          secureTextEntry &&
          !withoutShowHideButton && (
            <TouchableIcon
              iconName={isHidden ? 'EyeHide' : 'EyeShow'}
              size={20}
              color="slate"
              colorMode="dark"
              mr="m"
              testID={`show-hide-icon-${name}`}
              accessibilityLabel={isHidden ? 'Show' : 'Hide'}
              trackingProperties={{
                event_name: 'show_hide_icon_pressed',
                new_state: isHidden ? 'show' : 'hide',
              }}
              onPress={() => setIsHidden(!isHidden)}
            />
          )
        }
      />
      <FieldCaption
        errorMessage={errorMessage}
        successMessage={successMessage}
        hideErrorMessage={hideErrorMessage}
        testID={`${testID}-error-validation`}
      />
    </View>
  );
}

/** A one-line text field of a form. */
export const TextInput = styled(FormTextInput)<BoxProps>`
  ${SpacingStyle}
  ${({ expanded }) => expanded && 'flex: 1;'}
` as <Values extends FieldValues>(props: TextInputProps<Values>) => ReactNode;
