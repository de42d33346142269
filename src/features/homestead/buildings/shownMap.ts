import { lateModel } from '#model/lateModel';

/** The map imports the buildings, so they reach it by its name. */
export const shownMap = () => lateModel('InstallationUIMgr');
