export default {
  home: 'خانه',
  dashboard: 'داشبورد',
  zelvo: 'زلوو',
  profile: 'پروفایل',
};
