/*
 * Gives the same long sentence to buttons, tags, a banner, list rows and form fields, so that
 * their ways of wrapping or cutting it can be compared. Many of them also carry icons or a badge,
 * which leave less room for the text. The component's own state is a form for the three fields and
 * a flag for the expandable box.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { colors } from '@/shared/theme/colors';
import { Button } from '@/ui/controls/Button';
import { PillButton } from '@/ui/controls/PillButton';
import { Banner } from '@/ui/feedback/Banner';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { RetailerDisplayTag } from '@/ui/feedback/RetailerDisplayTag';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';
import { TextInput } from '@/ui/forms/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { FeedbackListItem } from '@/ui/lists/FeedbackListItem';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';

/**
 * These 54 characters include spaces, so a line can break between words.
 */
const text = 'Transactions with a retailer whose name is rather long';
/**
 * One run of 49 characters without a space, so it can't be broken between words as `text` can.
 */
const email = 'margaret.featherstonehaugh@correspondence.example';
const nothing = () => {};

/** Shows components whose texts are too long for one line. */
export function LongTextsSection() {
  // The keys must match the `name` of each field below. `filled` starts with the long text, while
  // `empty` has no value, so there the placeholder has to fit. `chosen` equals the value of the
  // picker's single item, so the picker starts with a value that is among its items. The error
  // messages are passed straight to the fields and don't depend on validation.
  const { control } = useForm({ defaultValues: { filled: text, empty: '', chosen: text } });
  // Starts closed, so the long title is first seen without the content below it.
  const [open, setOpen] = useState(false);
  // One element used twice, in the first button and in the e-mail row. React makes a separate
  // instance for each place.
  const chevron = <Icon name="ChevronRight" color="forestGreen" height={14} />;
  return (
    <Box gap={12}>
      <Button title={text} iconLeft={<Icon name="CreditCard" />} iconRight={chevron} onPress={nothing} />
      <Box horizontal flexWrap="wrap" gap={8}>
        <PillButton title={text} border onPress={nothing} />
        <PillButton title={text} border selected icon={<Icon name="Filter" color="white" size={14} />} />
      </Box>
      <DisplayTag text={text} color="feeTag" />
      <Box width={160} height={80} borderRadius={12} backgroundColor={colors.paleBlue}>
        <RetailerDisplayTag text={text} color="purple" />
      </Box>
      <Banner
        title={text}
        description={text}
        iconName="SavingBank"
        backgroundColor={colors.paleGreen}
        ctaProps={{ title: 'Connect your bank now', onPress: nothing }}
      />
      <ExpandableBox
        title={<StyledText type="HeadlineBold">{text}</StyledText>}
        open={open}
        onArrowPress={() => setOpen(!open)}
        numberOfItems={12}
        titleBorders
        border={false}
      >
        <StyledText>{text}</StyledText>
      </ExpandableBox>
      <FeedbackListItem
        title={text}
        active
        onPress={nothing}
        leftItem={<Icon name="OnlineFilled" mr="s" />}
        rightItem={<Icon name="RadioButtonOn" color="forestGreen" />}
      />
      <List.OptionItem label={text} iconName="CreditCard" colorMode="light" onPress={nothing} badge isNew />
      <List.ProfileItem icon="Email" label={email} colorMode="light" rightItem={chevron} onPress={nothing} />
      <TextInput control={control} name="filled" placeholder={text} errorMessage={text} />
      <TextInput control={control} name="empty" placeholder={text} secureTextEntry />
      <DropdownPicker
        control={control}
        name="chosen"
        items={[{ label: text, value: text }]}
        placeholder={text}
        errorMessage={text}
      />
    </Box>
  );
}
