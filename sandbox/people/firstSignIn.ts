import { ONE_TIME_CODE } from '../messages.ts';
import { PASSWORD } from './people.ts';

/** What a first sign-in takes. It is printed last, so that it can be read without scrolling. */
export const FIRST_SIGN_IN = `  In the UK   amelia@varbo.example
  In the US   olivia@varbo.example
  Password    ${PASSWORD}
  Code        ${ONE_TIME_CODE}, whenever one is sent

The flag at the top of the sign-in page has to show the person's country.
Tap it to change it. For people in Ireland it has to show the UK.
After a reload, choose any four digits as your passcode.`;
