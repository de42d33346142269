import { ActivityModule } from '#features/activity/ActivityModule';
import { LOULAN_SILENCED } from '#features/themedEvents/loulan/hunt/huntSilencedKey';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import type { Sample } from '../Sample';

/** The greeting that tells of a treasure hunt at login. */
export const sample: Sample = async ({ login }) => {
  await login();
  ClientDataModule.ins.setDayValue(LOULAN_SILENCED, false);
  ActivityModule.ins.openPopFaceWin();
};
