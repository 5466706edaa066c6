export default {
  JARI_ACCOUNT: 'سپرده جاری',
  SPECIAL_LONG_ACCOUNT: 'سپرده بلندمدت ویژه',
  OTHERS: 'سایر سپرده‌ها',
  EDARE_SHODE: 'وجوه اداره شده',
  ANDOKHTE_ACCOUNT: 'سپرده اندوخته',
  SPECIAL_SHORT_ACCOUNT: 'سپرده کوتاه‌مدت ویژه',
  PASANDAZ: 'سپرده پس‌انداز',
  SHORT_ACCOUNT: 'سپرده کوتاه‌مدت',
  LONG_ACCOUNT: 'سپرده بلندمدت',
};
