import type { RootState } from '@/state/rootState';

export const cardChallengeSelector = (state: RootState) => state.card.challenge;
export const addCardErrorSelector = (state: RootState) => state.card.addCardError;
export const cardAddedTimestampSelector = (state: RootState) => state.card.cardSuccessfullyUpdatedTimestamp;
export const cardSuccessfullyAddedSelector = (state: RootState) => state.card.cardSuccessfullyAdded;
