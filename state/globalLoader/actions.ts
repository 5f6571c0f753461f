import { createAction } from '@reduxjs/toolkit';

export const globalLoaderRequest = createAction<boolean>('@GLOBAL_LOADER');
