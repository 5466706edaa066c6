export default {
  emptyBranchList: 'No branches were found',
  code: 'Branch code',
  phoneNumber: 'Phone number',
  fax: 'Fax number',
  address: 'Address',
  unKnown: 'Unknown',
  branches: 'Branches',
};
