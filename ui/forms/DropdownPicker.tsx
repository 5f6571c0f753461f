import { type Ref, useId, useImperativeHandle, useRef } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { OptionCategory, SingleOptionsType, TrackingEventType } from '@/shared/domain/tracking';
import { SelectableBox } from '../layout/SelectableBox';
import { StyledText, type StyledTextProps } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import { FieldCaption, type FieldCaptionProps } from './FieldCaption';
import type { PickerHandle, PickerItem } from './pickerTypes';
import { PlatformPicker } from './platformPicker';
import { refusedState } from './refusedState';

interface DropdownPickerProps<Values extends FieldValues> extends Omit<FieldCaptionProps, 'id'> {
  ref?: Ref<PickerHandle>;
  control: Control<Values>;
  name: FieldPath<Values>;
  /** Without them nothing is drawn. */
  items?: readonly PickerItem[];
  /** Stands above the chosen item. */
  placeholder?: TextValue;
  /** Marks the value as refused, without a message under the field. */
  hasError?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Styles the text of the chosen item. */
  labelStyle?: StyledTextProps;
  onValueChange?: (value: string) => void;
  /** The name and properties of the analytics event for a choice. Without them no event is sent. */
  trackingProperties?: { event_name: string; [property: string]: unknown };
}

/** A field of a form that takes one of several values. */
export function DropdownPicker<Values extends FieldValues>({
  ref,
  control,
  name,
  items,
  placeholder,
  errorMessage,
  successMessage,
  hideErrorMessage,
  hasError = false,
  containerStyle,
  labelStyle,
  testID,
  onValueChange,
  trackingProperties,
}: DropdownPickerProps<Values>) {
  const { field, formState } = useController({ control, name });
  const picker = useRef<PickerHandle>(null);
  const captionId = useId();
  const label = useTextValue(placeholder);
  const reason = useTextValue(errorMessage);
  const isRefused = hasError || Boolean(reason);
  const show = () => picker.current?.show();
  useImperativeHandle(ref, () => ({ show }));
  if (!items) return null;

  const choose = (value: string) => {
    field.onChange(value);
    if (trackingProperties) {
      const { event_name, ...properties } = trackingProperties;
      trackInteractionWithMixpanel(undefined, {
        eventName: event_name,
        params: {
          event_type: TrackingEventType.OPTION_SELECT,
          option_type: OptionCategory.SINGLE,
          option_ui_type: SingleOptionsType.DROP_DOWN,
          values_selected: value,
          ...properties,
        },
      });
    }
    onValueChange?.(value);
  };

  return (
    <View>
      <Field
        {...refusedState({ isRefused, reason, captionId })}
        onPress={show}
        testID={testID}
        style={containerStyle}
      >
        <Value hasError={isRefused} valid={formState.isSubmitted}>
          {label && (
            <StyledText type="Caption" color="darkGrey">
              {label}
            </StyledText>
          )}
          <StyledText numberOfLines={1} {...labelStyle}>
            {items.find((item) => item.value === field.value)?.label}
          </StyledText>
        </Value>
      </Field>
      <PlatformPicker
        ref={picker}
        items={items}
        value={field.value}
        onChange={choose}
        label={label}
        testID={testID}
      />
      <FieldCaption
        errorMessage={errorMessage}
        successMessage={successMessage}
        hideErrorMessage={hideErrorMessage}
        id={captionId}
      />
    </View>
  );
}

const Field = styled(SelectableBox).attrs({ width: '100%', mb: 'xs', borderRadius: 10 })`
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

const Value = styled(View)<{ hasError: boolean; valid: boolean }>`
  min-height: 54px;
  justify-content: center;
  padding: 4px 15px;
  border-radius: 10px;
  border: 1px solid
    ${({ theme: { colors }, hasError, valid }) =>
      hasError ? colors.red.light : valid ? colors.green.light : 'transparent'};
`;
