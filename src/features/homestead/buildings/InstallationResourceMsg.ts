export const InstallationResourceMsg = {
  /** Something has gathered, or was fetched. */
  INSTALLATION_RESOURCE: 'INSTALLATION_RESOURCE',
} as const;
