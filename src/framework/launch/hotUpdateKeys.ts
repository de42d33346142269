/** Entries of the device's store that the native app's update writes; they never belong to a player. */
export const HOT_UPDATE_VERSION_KEY = 'HotUpdateVersion';
export const HOT_UPDATE_SEARCH_PATHS_KEY = 'HotUpdateSearchPaths';
