/** What the homestead tells its views. */
export const InstallationMsg = {
  /** Buildings, levels or states have changed. */
  INSTALLATION_UPDATE_LEVEL: 'INSTALLATION_UPDATE_LEVEL',
  INSTALLATION_UPDATE_FURNITURE_LEVEL: 'INSTALLATION_UPDATE_FURNITURE_LEVEL',
  /** Companions have come or gone. */
  INSTALLATION_UPDATE_ENTER_LEAVE: 'INSTALLATION_UPDATE_ENTER_LEAVE',
  INSTALLATION_UPDATE_AUTOGATERTIME: 'INSTALLATION_UPDATE_AUTOGATERTIME',
  /** All data have come anew. */
  INSTALLATION_RECONNECT: 'INSTALLATION_RECONNECT',
  /** Of `InstallationResourceModule`: something has gathered, or was fetched. */
  INSTALLATION_RESOURCE: 'INSTALLATION_RESOURCE',
} as const;
