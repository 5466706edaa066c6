import {SessionManager} from '../../server/SessionManager';

/** A company has agents, who act for it. */
export const isCompany = (): boolean => SessionManager.getLoginParams()?.gender === 'LEGAL';
