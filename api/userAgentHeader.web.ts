/** A browser keeps "user-agent" for itself and reports each script that tries to set it. */
export const USER_AGENT_HEADER = 'x-user-agent';
