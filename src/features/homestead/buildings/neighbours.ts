import { lateModel } from '#model/lateModel';

export const homesteadMap = () => lateModel('InstallationUIMgr');
