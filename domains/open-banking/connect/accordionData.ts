import type { MessageDescriptor } from 'react-intl';
import { type ContentBlock, ListType } from '@/ui/layout/contentBlock';
import { summaryMessages as messages } from './messages';

interface Given {
  bankName: string;
  date90daysFromNow: string;
}

interface Section {
  title: MessageDescriptor;
  content: ContentBlock[];
}

/** What the customer consents to, section by section. */
export const accordionData = ({ bankName, date90daysFromNow }: Given): Section[] => [
  { title: messages.dataSharing, content: [{ ...TEXT, message: messages.dataSharingBody }] },
  { title: messages.secureConnection, content: [{ ...TEXT, message: messages.secureConnectionBody }] },
  {
    title: messages.FCAAuthorisation,
    content: [
      { ...TEXT, message: messages.FCAAuthorisationBody, param: bankName },
      {
        type: ListType.UL,
        backgroundColor: 'paleGreen',
        borderRadius: 12,
        borderColor: 'lightGrey',
        messages: [
          { message: messages.FCAAuthorisationIdentificationDetails },
          { message: messages.FCAAuthorisationAccountDetails },
          { message: messages.FCAAuthorisationBalances },
          { message: messages.FCAAuthorisationTransactionStatements },
        ],
      },
    ],
  },
  {
    title: messages.aboutTheAccess,
    content: [{ ...TEXT, message: messages.aboutTheAccessBody, param: date90daysFromNow }],
  },
];

const TEXT = { type: ListType.TEXT, fontStyle: 'normal', textType: 'Caption' } as const;
