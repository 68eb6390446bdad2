/**
 * Maps three interactions with the prizes to their analytics event names.
 */
export const ZOVMyPrizesAnalyticsEnum = {
  openMissionModal: 'open_mission_details',
  startMission: 'click_active_ms',
  openHowGetOrby: 'Banner_click',
} as const;
