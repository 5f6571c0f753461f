import { createAction } from '@reduxjs/toolkit';
import type { WalletService } from '@/platform/deviceWalletTypes';
import type { FlagKey } from '@/services/flags/flagKeys';
import type { CountryCode } from '@/shared/domain/country';
import type { FlagValue } from '@/state/flags/types';

/** An empty country or locale is ignored: an override stays until the app restarts. */
export const setMockCountry = createAction<CountryCode | '' | null | undefined>('@MOCK/SET_COUNTRY');
export const setMockLocale = createAction<string | null | undefined>('@MOCK/SET_LOCALE');
export const setMockFlag = createAction<{ flag: FlagKey; value: FlagValue }>('@MOCK/SET_FLAG');
export const clearMockFlags = createAction('@MOCK/CLEAR_FLAGS');
export const setMockActiveWallet = createAction<WalletService | null>('@MOCK/SET_ACTIVE_WALLET');
export const setMockCanPushCard = createAction<boolean>('@MOCK/SET_CAN_PUSH_CARD');
export const setMockIsCardPushed = createAction<boolean>('@MOCK/SET_IS_CARD_PUSHED');
