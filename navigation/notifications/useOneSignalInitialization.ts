export const useOneSignalInitialization = () => ({ loaded: true });
