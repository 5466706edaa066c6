import type {Process} from '../Process';
import {marriageLoan} from './marriageLoan';
import {openDeposit} from './openDeposit';
import {callMe, questionnaire, replaceCard} from './smallProcesses';

export const processes: readonly Process[] = [openDeposit, marriageLoan, replaceCard, questionnaire, callMe];
