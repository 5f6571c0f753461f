/** Takes the place of "user-agent": browsers keep that for themselves, and log an error when a script sets it. */
export const USER_AGENT_HEADER = 'x-user-agent';
