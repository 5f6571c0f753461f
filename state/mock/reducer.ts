import { createReducer } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { type CardPushStatus, WalletService } from '@/platform/deviceWalletTypes';
import {
  clearMockFlags,
  setMockActiveWallet,
  setMockCanPushCard,
  setMockCountry,
  setMockFlag,
  setMockIsCardPushed,
  setMockLocale,
} from './actions';
import type { MockState } from './types';

const wallets: Pick<CardPushStatus, 'availableWallets' | 'defaultWallet' | 'activeWallet'> =
  Platform.OS === 'android'
    ? {
        availableWallets: [WalletService.Google, WalletService.Samsung],
        defaultWallet: WalletService.Google,
        activeWallet: WalletService.Google,
      }
    : {
        availableWallets: [WalletService.Apple],
        defaultWallet: WalletService.Apple,
        activeWallet: WalletService.Apple,
      };

const initialState: MockState = {
  country: null,
  locale: null,
  flags: {},
  cardPushStatus: { ...wallets, canPushCard: false, isCardPushed: false },
};

export const mockReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setMockCountry, (state, { payload }) => {
      if (payload) state.country = payload;
    })
    .addCase(setMockLocale, (state, { payload }) => {
      if (payload) state.locale = payload;
    })
    .addCase(setMockFlag, (state, { payload: { flag, value } }) => {
      state.flags = { ...state.flags, [flag]: value };
    })
    .addCase(clearMockFlags, (state) => {
      state.flags = {};
    })
    .addCase(setMockActiveWallet, (state, { payload }) => {
      state.cardPushStatus.activeWallet = payload;
    })
    .addCase(setMockCanPushCard, (state, { payload }) => {
      state.cardPushStatus.canPushCard = payload;
    })
    .addCase(setMockIsCardPushed, (state, { payload }) => {
      state.cardPushStatus.isCardPushed = payload;
    });
});
