import { Share, type ShareContent, type ShareOptions } from 'react-native';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'shareSheet';

/** The sheet from which the customer sends something to somebody, with any of their apps. */
export const shareSheet = guarded(
  SDK,
  {
    /** Succeeds whatever the customer does with the sheet, even if they just close it. */
    async open(content: ShareContent, options?: ShareOptions): Promise<void> {
      tell(SDK, 'open', content, options);
      await Share.share(content, options);
    },
  },
  ['open'],
);
