import { lateModel } from '#model/lateModel';

/** Where companions work. */
export const homestead = () => lateModel('InstallationDataMgr');
