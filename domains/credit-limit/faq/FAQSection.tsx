import { type RefObject, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { FAQItem, TILE_SIZE } from './FAQItem';
import { messages } from './messages';

interface FAQSectionProps {
  /** The page that ends with this panel. It scrolls to its end when the customer opens or closes the panel. */
  scrollRef?: RefObject<ScrollViewInstance | null>;
}

const ARTICLES = [
  'CREDIT_LIMIT_HOW_WE_CALCULATE',
  'CREDIT_LIMIT_WHAT_CAUSES_CHANGES',
  'CREDIT_LIMIT_MAXIMUM_LIMIT',
  'CREDIT_LIMIT_ACTIONS_TO_BOOST',
] as const;

/** Questions about credit limits, each of which leads to its article. */
export function FAQSection({ scrollRef }: FAQSectionProps) {
  const [isOpen, setIsOpen] = useState(true);
  const [isTouched, setIsTouched] = useState(false);
  const size = TILE_SIZE * useWindowDimensions().fontScale;

  const toggle = () => {
    setIsOpen(!isOpen);
    setIsTouched(true);
  };
  const follow = () => {
    if (isTouched) scrollRef?.current?.scrollToEnd({ animated: false });
  };
  return (
    <ExpandableBox
      title={messages.title}
      titleStyle="HeadlineBold"
      border={false}
      open={isOpen}
      onArrowPress={toggle}
      onContainerLayout={follow}
    >
      <SnappingRow
        items={ARTICLES}
        keyOf={(articleName) => articleName}
        itemWidth={size}
        gap={12}
        renderItem={(articleName, number) => (
          <FAQItem
            articleName={articleName}
            titleMessage={messages[articleName]}
            number={number}
            size={size}
          />
        )}
      />
    </ExpandableBox>
  );
}
