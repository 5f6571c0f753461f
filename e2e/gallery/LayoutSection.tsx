/*
 * Shows layout components with sample content: a card, dividers, expandable boxes, a blurred area,
 * pictures and a list that can be pulled down. Messages are gathered into content blocks when the
 * module loads, and the first expandable box receives them as its paragraphs. Two pieces of state
 * drive the rest: which expandable box is open, and how often the list was refreshed.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { defineMessages } from '@/i18n/defineMessages';
import { colors } from '@/shared/theme/colors';
import { BlurBox } from '@/ui/layout/BlurBox';
import { Box } from '@/ui/layout/Box';
import { Card } from '@/ui/layout/Card';
import { type ContentBlock, ListType } from '@/ui/layout/contentBlock';
import { Divider } from '@/ui/layout/Divider';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { OnboardingImage } from '@/ui/layout/OnboardingImage';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { StyledText } from '@/ui/text/StyledText';

/**
 * `steps` is used as a title in three content blocks and on the second expandable box, so a change
 * to its wording shows in four places.
 */
const messages = defineMessages({
  question: { id: 'gallery.question', defaultMessage: 'How do I raise my limit?' },
  answer: {
    id: 'gallery.answer',
    defaultMessage: 'Pay on time and link your bank account. We then look at it again.',
  },
  steps: { id: 'gallery.steps', defaultMessage: 'In three steps:' },
  first: { id: 'gallery.first', defaultMessage: 'Open your account' },
  second: { id: 'gallery.second', defaultMessage: 'Choose a bank, which may have quite a long name' },
  third: { id: 'gallery.third', defaultMessage: 'Confirm' },
  terms: { id: 'gallery.terms', defaultMessage: 'Terms of use' },
  page: { id: 'gallery.page', defaultMessage: 'Gallery' },
});
/**
 * The ordered list, the unordered list and the three table columns all refer to this one array, so
 * changing it in place would alter all of them.
 */
const steps = [{ message: messages.first }, { message: messages.second }, { message: messages.third }];

/**
 * Five blocks, each with a different `type`. The annotation has the compiler check every block
 * against `ContentBlock`, and keeps values such as 'paleGreen' from widening to `string`. The
 * table repeats the three steps in three columns, which gives nine entries.
 */
const answer: ContentBlock[] = [
  { type: ListType.TEXT, paragraphTitle: messages.steps, message: messages.answer, textType: 'Caption' },
  { type: ListType.OL, title: messages.steps, messages: steps },
  {
    type: ListType.UL,
    messages: steps,
    backgroundColor: 'paleGreen',
    borderColor: 'lightGrey',
    borderRadius: 12,
  },
  { type: ListType.TABLE, title: messages.steps, columns: [steps, steps, steps] },
  { type: ListType.LINK, message: messages.terms },
];

/**
 * `as const` keeps the names as literal types, so that `OnboardingImage` gets a known name and not
 * just a string.
 */
const pictures = ['Bag', 'Card', 'Heart', 'Terminal', 'EnvelopeWithHeart'] as const;

export function LayoutSection() {
  // Holds one name instead of a flag for each box, so at most one of the two is open. `undefined`
  // means that both are closed.
  const [open, setOpen] = useState<string | undefined>('answer');
  // `refreshing` stays false below, so this count is what shows that a pull was noticed.
  const [refreshed, setRefreshed] = useState(0);
  // Returns the press handler for one box. While 'answer' is open, `toggle('steps')` stores
  // 'steps', which closes the first box as it opens the second, and `toggle('answer')` stores
  // `undefined`.
  const toggle = (name: string) => () => setOpen(open === name ? undefined : name);
  return (
    <Box gap={12}>
      <Card
        iconName="Rewards"
        title="An elevated card"
        description="on a gradient"
        gradientColor={colors.mossGreen}
        buttonProps={{ title: 'See more', colorMode: 'light', onPress: () => {} }}
      />
      <Divider />
      <Divider color="green" colorMode="light" lineHeight={2} />
      <ExpandableBox
        title={messages.question}
        paragraphs={answer}
        open={open === 'answer'}
        onArrowPress={toggle('answer')}
        trackingPageName={messages.page}
        testID="answer"
      />
      <ExpandableBox
        title={messages.steps}
        titleStyle="HeadlineBold"
        open={open === 'steps'}
        onArrowPress={toggle('steps')}
        numberOfItems={3}
        titleBorders
        border={false}
      >
        <StyledText>Whatever stands here</StyledText>
      </ExpandableBox>
      <Box height={90} borderRadius={12} overflow="hidden">
        <StyledText type="Title1">Blurred below, and sharp above the line</StyledText>
        <BlurBox blurType="light" blurAmount={4} position="absolute" top={35} bottom={0} left={0} right={0} />
      </Box>
      <Box horizontal flexWrap="wrap">
        {pictures.map((name) => (
          <OnboardingImage key={name} name={name} resizeMode="contain" style={{ width: 90, height: 90 }} />
        ))}
      </Box>
      <ScrollView
        tabIndex={0}
        style={{ height: 120, backgroundColor: colors.lightGrey }}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => setRefreshed(refreshed + 1)} />}
        testID="pulled-list"
      >
        <StyledText m="m">Refreshed {refreshed} times: pull me down</StyledText>
        <Box height={200} />
      </ScrollView>
    </Box>
  );
}
