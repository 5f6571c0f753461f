import { type DefaultTreeAdapterTypes, parseFragment } from 'parse5';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { mixpanelTrack } from '@/services/analytics';
import { openLink } from '@/shared/device/openLink';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { LegacyStyledText } from '@/ui/text/LegacyStyledText';

type Node = DefaultTreeAdapterTypes.ChildNode;
type Element = DefaultTreeAdapterTypes.Element;

interface HtmlTextProps {
  html: string;
  /** The elements that are drawn. Any other is left out, with all that it holds. */
  tagWhitelist?: string[];
  /** The elements of `tagWhitelist` whose content is drawn without a view around it. */
  textTags?: string[];
}

/** Draws simple HTML. Each piece of text becomes a block of its own. */
export function HtmlText({
  html,
  tagWhitelist = ['p', 'a', 'br', 'span', 'strong', 'em'],
  textTags = ['p', 'span', 'strong', 'em'],
}: HtmlTextProps) {
  const drawAll = (nodes: Node[]): ReactNode[] => nodes.map(draw);

  const draw = (node: Node, index: number): ReactNode => {
    if (isText(node)) return <TextBlock key={index}>{node.value}</TextBlock>;
    if (!isElement(node) || !tagWhitelist.includes(node.tagName)) return null;
    if (node.tagName === 'br') return <LegacyStyledText key={index} />;
    if (node.tagName === 'a') return <Link key={index} element={node} />;
    const children = drawAll(node.childNodes);
    return textTags.includes(node.tagName) ? children : <View key={index}>{children}</View>;
  };

  return drawAll(parseFragment(html).childNodes);
}

function TextBlock({ children, ...look }: ComponentProps<typeof LegacyStyledText> & { children: string }) {
  const text = children.trim();
  if (!text) return null;
  return (
    <LegacyStyledText mb="xxs" {...look}>
      {text}
    </LegacyStyledText>
  );
}

function Link({ element }: { element: Element }) {
  const texts = element.childNodes.filter(isText);
  const address = element.attrs.find(({ name }) => name === 'href')?.value;
  const follow = () => {
    mixpanelTrack(`Bicester Village: ${texts[0]?.value.trim() ?? ''}`);
    openLink(address);
  };
  return (
    <TouchArea role="link" onPress={address ? follow : undefined}>
      <HitRoom />
      {texts.map(({ value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nothing but its place tells a text from the next.
        <TextBlock key={index} type="pbold" color="violet">
          {value}
        </TextBlock>
      ))}
    </TouchArea>
  );
}

const isText = (node: Node): node is DefaultTreeAdapterTypes.TextNode => node.nodeName === '#text';
const isElement = (node: Node): node is Element => 'tagName' in node;
