import { createApiAction } from '@/shared/domain/apiAction';

export const renewTokenRequest = createApiAction('@AUTH/REQUEST_TOKEN_REFRESH');
