import { lateModel } from '#model/lateModel';

/** The map stands above the buildings: by its name, or the two could not be loaded. */
export const shownMap = () => lateModel('InstallationUIMgr');
