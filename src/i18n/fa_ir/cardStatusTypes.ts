export default {
  OK: 'فعال',
  HOT: 'غیرفعال',
  WARM: 'مسدود موقت',
  BLOCKED: 'مسدود',
  CAPTURED: 'ضبط شده',
  EXPIRED: 'منقضی شده',
  INACTIVE: 'غیرفعال',
  SETTLEMENT: 'تسویه شده',
  CLOSED: 'بسته',
  DISABLE: 'غیرفعال',
  undefined: '-',
};
