import { WebURLS } from '@/shared/config/webUrls';
import { useCountry } from '@/state/app/useCountry';
import { FormattedMessage } from '../text/FormattedMessage';
import { Box } from './Box';
import { type ContentBlock, type LinkBlock, ListType, type TextBlock } from './contentBlock';
import { ListComponent } from './ListComponent';
import { TableComponent } from './TableComponent';

/** Draws a text that is described as data. */
export const ContentBlocks = ({ blocks }: { blocks: readonly ContentBlock[] }) => blocks.map(drawBlock);

const drawBlock = (block: ContentBlock, index: number) => (
  <Box key={index} mv="s">
    {drawContent(block)}
  </Box>
);

function drawContent(block: ContentBlock) {
  switch (block.type) {
    case ListType.UL:
    case ListType.OL: {
      const { messages, param, ...list } = block;
      return <ListComponent {...list} listItems={messages} titleParam={param} />;
    }
    case ListType.TABLE:
      return <TableComponent columns={block.columns} title={block.title} titleParam={block.param} />;
    case ListType.LINK:
      return <TermsLink {...block} />;
    default:
      return <Paragraph {...block} />;
  }
}

function Paragraph({ paragraphTitle, message, param, textType, fontStyle }: TextBlock) {
  const values = { param: String(param) };
  return (
    <>
      {paragraphTitle && (
        <FormattedMessage {...paragraphTitle} values={values} type="BodyBold" fontStyle={fontStyle} />
      )}
      {message && <FormattedMessage {...message} values={values} type={textType} fontStyle={fontStyle} />}
    </>
  );
}

/** Every `LinkBlock` leads to the terms and conditions, whatever its text says. */
function TermsLink({ message }: LinkBlock) {
  const { openLinkCallback } = useCountry();
  return (
    <FormattedMessage
      {...message}
      type="BodyBold"
      color="brightBlue"
      testID="tos-link-help-centre"
      onPress={openLinkCallback(WebURLS.TERMS_AND_CONDITIONS)}
    />
  );
}
