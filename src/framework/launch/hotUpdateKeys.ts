/** Keys on the device that belong to the update of the native app, never to a player. */
export const HOT_UPDATE_VERSION_KEY = 'HotUpdateVersion';
export const HOT_UPDATE_SEARCH_PATHS_KEY = 'HotUpdateSearchPaths';
