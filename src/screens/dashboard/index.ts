/** The parts of the dashboard under one name. Code inside src imports from the files themselves. */
export {CounterBalance} from './CounterBalance';
export {DepositWidget} from './DepositWidget';
export {GroupingIncomeExpense} from './GroupingIncomeExpense';
export {HeaderTabs} from './HeaderTabs';
export {LoansWidget} from './LoansWidget';
export {MonthPicker} from './MonthPicker';
export {GroupSkeleton, TransactionSkeleton} from './Skeleton';
export {Transactions} from './Transactions';
