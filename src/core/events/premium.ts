/** The premium credit profile and the Grow tab. */
export const DOVREL_PREM_EVENTS = {
  DOVREL_PREM_FINANCIAL_TOOL_TAP: 'premiumFinancialToolsTap',
  DOVREL_PREM_CREDIT_SCORE_REPORT_TAP: 'premiumCreditScoreReportTap',
  DOVREL_PREM_FINANCE_SCORE_REPORT_TAP: 'PremiumFhiScoreReportTap',
  DOVREL_PREM_HISTORY_TAP: 'premiumHistoryTap',
  DOVREL_PREM_PERSONAL_TAP: 'premiumPersonalTap',
  DOVREL_PREM_ACCOUNTS_TAP: 'premiumAccountsTap',
  DOVREL_PREM_SEARCHES_TAP: 'premiumSearchesTap',
  DOVREL_PREM_SCORE_SIMULATOR_TAP: 'scoreSimulatorTap',
  DOVREL_PREM_SCORE_SIMULATOR_TAP_DASHBOARD: 'scoreSimulatorTapDashboard',
  DOVREL_PREM_FHI_DASHBOARD_TAP: 'FHIDashboardTap',
  DOVREL_PREM_FHI_REPORT_TAP: 'FHIViewReportTap',
  HW_SUBSCRIPTION_BANNER_UPGRADE_TAP: 'hwSubscriptionBannerUpgradeTap',
  SUBS_CREDIT_SCORE_SCREEN_VIEW: 'SubsCreditScoreScreenView',
  SUBS_FHI_SCORE_SCREEN_VIEW: 'SubsFHIScoreScreenView',
} as const;
