import type { MessageDescriptor } from 'react-intl';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { FormattedMessage } from '../text/FormattedMessage';
import { Box } from './Box';
import type { ContentMessage } from './contentBlock';

interface TableComponentProps {
  /** The cells of each column, from top to bottom. */
  columns?: ContentMessage[][];
  title?: MessageDescriptor;
  titleParam?: unknown;
}

export function TableComponent({ columns = [], title, titleParam }: TableComponentProps) {
  // Drawn row by row, so that a cell with much text keeps its row together.
  const rows = columns[0]?.map((_cell, row) => columns.map((column) => column[row])) ?? [];
  return (
    <Box width="100%">
      {title && <FormattedMessage {...title} values={{ param: String(titleParam) }} type="Caption" center />}
      <Box role="table">{rows.map(drawRow)}</Box>
    </Box>
  );
}

const drawRow = (cells: (ContentMessage | undefined)[], row: number) => {
  const drawCell = (cell: ContentMessage | undefined, column: number) => (
    <Cell key={column} role="cell" isFirstRow={row === 0} isFirstColumn={column === 0}>
      {cell && (
        <FormattedMessage
          {...cell.message}
          values={{ param: String(cell.param) }}
          type="Caption"
          center={column > 0}
        />
      )}
    </Cell>
  );
  return (
    <Box key={row} horizontal role="row">
      {cells.map(drawCell)}
    </Box>
  );
};

const Cell = styled(View)<{ isFirstRow: boolean; isFirstColumn: boolean }>`
  flex: 1;
  justify-content: center;
  padding: 8px;
  border: 0 solid ${({ theme }) => theme.colors.slate};
  border-top-width: ${({ isFirstRow }) => (isFirstRow ? 0 : 1)}px;
  border-left-width: ${({ isFirstColumn }) => (isFirstColumn ? 0 : 1)}px;
`;
