import { createApiAction } from '@/shared/store/apiAction';

export const postOpenBankingViewed = createApiAction('@NEWS/OPEN_BANKING_VIEWED');
