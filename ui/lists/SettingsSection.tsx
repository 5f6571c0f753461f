import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { spacing } from '@/shared/theme/spacing';
import { Divider } from '../layout/Divider';
import type { SettingsItem } from './SettingsItem';
import { SettingsRow } from './SettingsRow';

interface SettingsSectionProps<Label extends string> {
  /** Each row is data, or an element that is drawn as it is and needs a key. Without rows the section is left out. */
  rows?: (SettingsItem<Label> | ReactElement)[];
  /** The labels of the rows. */
  messages: Record<Label, MessageDescriptor>;
  /** Stands in rows that have no label of their own. */
  labelPlaceholder?: string;
  /** A band under the rows. */
  divider?: boolean;
  /** Stands above the rows. */
  children?: ReactNode;
}

export function SettingsSection<Label extends string>({
  rows = [],
  messages,
  labelPlaceholder = '',
  divider = false,
  children,
}: SettingsSectionProps<Label>) {
  if (rows.length === 0) return null;
  return (
    <>
      {children}
      {rows.map((row) => {
        if (isValidElement(row)) return row;
        const { labelMessageId, label = labelPlaceholder, ...item } = row;
        const message = labelMessageId && messages[labelMessageId];
        return <SettingsRow key={row.testID} {...item} label={label} message={message} />;
      })}
      {divider && <Divider lineHeight={spacing.values.s} />}
    </>
  );
}
