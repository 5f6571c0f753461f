import { createApiAction } from '@/shared/domain/apiAction';

export const postOpenBankingViewed = createApiAction('@NEWS/OPEN_BANKING_VIEWED');
