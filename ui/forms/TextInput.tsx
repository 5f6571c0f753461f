import { type ReactNode, useId, useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { TouchableIcon } from '../controls/TouchableIcon';
import { type TextValue, useTextValue } from '../text/TextValue';
import { ControlledTextInput, type FieldProps } from './ControlledTextInput';
import { FieldCaption, type FieldCaptionProps } from './FieldCaption';
import { refusedState } from './refusedState';

interface BoxProps extends SpacingProps {
  /** Takes the free room. */
  expanded?: boolean;
}

interface TextInputProps<Values extends FieldValues>
  extends Omit<FieldProps, 'style' | 'name'>,
    Omit<FieldCaptionProps, 'id' | 'testID'>,
    BoxProps {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** Makes a form without a `resolver` invalid while the field is empty. In other forms it does nothing. */
  required?: boolean;
  /** The label, which rises above the text. */
  placeholder?: TextValue;
  activePlaceholder?: TextValue;
  /** Marks the value as refused, without a message under the field. */
  hasError?: boolean;
  /** Leaves out the button that makes a hidden text, such as a password, readable. */
  withoutShowHideButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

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
  onLayout,
  testID,
  style,
  ...input
}: TextInputProps<Values>) {
  const { field, fieldState } = useController({ control, name, rules: { required } });
  const [isHidden, setIsHidden] = useState(true);
  const captionId = useId();
  const reason = useTextValue(errorMessage);
  const isRefused = hasError || Boolean(reason);

  return (
    <View onLayout={onLayout} style={style}>
      <ControlledTextInput
        autoCorrect={!secureTextEntry}
        {...refusedState({ isRefused, reason, captionId })}
        {...input}
        name={name}
        value={field.value ?? ''}
        onChange={field.onChange}
        onBlur={field.onBlur}
        controllerRef={field.ref}
        isDirty={fieldState.isDirty}
        hasError={isRefused}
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
        id={captionId}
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
