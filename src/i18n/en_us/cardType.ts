export default {
  DEBIT: 'Debit Card',
  CREDIT: 'Credit Card',
  BONUS: 'Bonus Card',
  LOAN: 'Loan Card',
};
