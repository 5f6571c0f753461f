import { guarded } from './guarded';
import { tell } from './journal';
import { localOrigin } from './localOrigin';

const SDK = 'inviteLink';

/** The app leaves links with this path to the attribution service. */
export const INVITE_PATH = '/onelink';

interface Invitation {
  channel: string;
  campaign: string;
  customerID: string;
  /** What the app is told when somebody follows the link. */
  userParams: Record<'deep_link_value' | 'deep_link_sub1', string>;
}

/** Makes the links with which customers invite friends. It is a part of the attribution service. */
export const inviteLink = guarded(SDK, {
  async generate(invitation: Invitation): Promise<string> {
    tell(SDK, 'generate', invitation);
    const { channel, campaign, userParams } = invitation;
    const query = new URLSearchParams({ channel, campaign, ...userParams });
    return `${localOrigin()}${INVITE_PATH}?${query}`;
  },
});
