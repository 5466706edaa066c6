import {SessionManager} from '../../server/SessionManager';

/** True for a company, for which agents act. */
export const isCompany = (): boolean => SessionManager.getLoginParams()?.gender === 'LEGAL';
