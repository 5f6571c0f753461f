export type SettingsState = Record<string, never>;
