import styled from 'styled-components/native';
import { useIntercom } from '@/ui/help/useIntercom';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { helpMessages as messages } from './messages';

const HELP = [
  { articleName: 'WHERE_NO_FESS', title: messages.noFees },
  { articleName: 'HOW_TO_ENABLE_MY_CARD', title: messages.enableCard },
  { articleName: 'HOW_MUCH_VARBO_COST', title: messages.varboCost },
] as const;

export function HelpSection() {
  const { openIntercomArticle } = useIntercom();
  return (
    <Box ph="m" pb="l" testID="help-section">
      <FormattedMessage {...messages.needHelp} type="BodyBold" role="heading" aria-level={2} mb="s" />
      {HELP.map(({ articleName, title }) => (
        <StyledSelectable
          key={articleName}
          tracking={false}
          onPress={() => openIntercomArticle({ articleName })}
        >
          <FormattedMessage {...title} expanded />
          <Icon name="ChevronRight" width={8} height={14} />
        </StyledSelectable>
      ))}
    </Box>
  );
}

const StyledSelectable = styled(SelectableBox).attrs({
  horizontal: true,
  centered: true,
  justifyContent: 'space-between',
  gap: 16,
  pv: 'm',
})`
  width: 100%;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
`;
