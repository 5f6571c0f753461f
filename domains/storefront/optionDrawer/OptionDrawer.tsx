import { type Ref, useReducer } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Button } from '@/ui/controls/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { Toggle } from '@/ui/controls/Toggle';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { FeedbackListItem } from '@/ui/lists/FeedbackListItem';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { filterDrawerMessages } from '../filters/filterDrawerMessages';
import { StateType, ToggleArrayReducerOperations, toggleArrayReducer } from './toggleArrayReducer';

/** Whether a section takes one pick, several, or has switches. */
export const SectionType = { Single: 'Single', Multi: 'Multi', Toggle: 'Toggle' } as const;
export type SectionType = (typeof SectionType)[keyof typeof SectionType];

interface Section {
  title: MessageDescriptor;
  type: SectionType;
  data: { value: string; label: string }[];
}

interface OptionDrawerProps {
  ref: Ref<BottomSheetHandle>;
  sections: readonly Section[];
  /** Gets the picks of each section. */
  onCTAClick: (picks: string[][]) => void;
  onClose: () => void;
  testID?: string;
}

/** Lets the customer pick from sections of options. A closed sheet keeps the picks, until they are confirmed. */
export function OptionDrawer({ ref, sections, onCTAClick, onClose, testID }: OptionDrawerProps) {
  const [picks, dispatch] = useReducer(toggleArrayReducer, {});
  const picksOf = (id: number) => picks[id] ?? [];

  const confirm = () => {
    onCTAClick(sections.map((_, id) => picksOf(id)));
    dispatch({ actionType: ToggleArrayReducerOperations.ClearAll });
    onClose();
  };

  return (
    <BottomSheetModal ref={ref} onDismiss={onClose}>
      <Box pt="l" testID={testID}>
        <Box testID="retailer-filter-drawer">
          {sections.map(({ title, type, data }, id) => (
            <Box key={title.id}>
              <FormattedMessage {...title} type="Title3" role="heading" m="l" />
              {data.map(({ value, label }) => {
                const isPicked = picksOf(id).includes(value);
                return (
                  <Box key={value}>
                    <FeedbackListItem
                      title={label}
                      active={isPicked}
                      rightItem={<Mark type={type} isPicked={isPicked} />}
                      onPress={() =>
                        dispatch({
                          actionType: ToggleArrayReducerOperations.Toggle,
                          id,
                          payload: value,
                          sectionType: type === SectionType.Single ? StateType.Single : StateType.Multi,
                        })
                      }
                      testID={`list-item-${value.toLowerCase().replaceAll(' ', '-')}`}
                    />
                    <Divider />
                  </Box>
                );
              })}
            </Box>
          ))}
        </Box>
        <Button m="m" title={filterDrawerMessages.showBrands} onPress={confirm} testID="option-drawer-cta" />
      </Box>
    </BottomSheetModal>
  );
}

function Mark({ type, isPicked }: { type: SectionType; isPicked: boolean }) {
  if (type === SectionType.Toggle) return <Toggle value={isPicked} toggleWidth={51} toggleHeight={28} />;
  if (type === SectionType.Multi) return <Checkbox checked={isPicked} checkedColor="forestGreen" />;
  return (
    <Icon
      name={isPicked ? 'RadioButtonOn' : 'RadioButtonOff'}
      size={24}
      color="forestGreen"
      testID={`radio-${isPicked ? 'checked' : 'unchecked'}`}
    />
  );
}
