import type { RootState } from '@/state/rootState';

export const mockCountrySelector = (state: RootState) => state.mock.country;
export const mockLocaleSelector = (state: RootState) => state.mock.locale;
export const mockFlagsSelector = (state: RootState) => state.mock.flags;
export const mockCardPushStatusSelector = (state: RootState) => state.mock.cardPushStatus;
export const mockActiveWalletSelector = (state: RootState) => state.mock.cardPushStatus.activeWallet;
export const mockCanPushCardSelector = (state: RootState) => state.mock.cardPushStatus.canPushCard;
export const mockIsCardPushedSelector = (state: RootState) => state.mock.cardPushStatus.isCardPushed;
