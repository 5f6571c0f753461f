export const USER_AGENT_HEADER = 'user-agent';
