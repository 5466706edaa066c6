export default {
  OK: 'Active',
  HOT: 'Deactive',
  WARM: 'Temporarily Blocked',
  BLOCKED: 'Blocked',
  CAPTURED: 'Captured',
  EXPIRED: 'Expired',
  INACTIVE: 'Inactive',
  SETTLEMENT: 'Settlement',
  CLOSED: 'Closed',
  DISABLE: 'Disable',
  undefined: '-',
};
