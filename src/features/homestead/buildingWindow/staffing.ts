import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { InstallationDataMgr } from '../buildings/InstallationDataMgr';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationNetCmd } from '../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../buildings/InstallationVoData';

/** Leads to where companions are won. */
export function seekCompanions(): void {
  const jump = InstallationConfigValueLO.GET_ENTER_PET_EXE;
  if (jump) jump.exe();
  else App.tips.toast('配置找不到');
}

/** Sends a companion: he comes to work here, leaves, or moves here from another building. */
export function send(slot: InstallationVoData, petId: Id, onDone: () => void): void {
  const post = InstallationDataMgr.ins.getPetEnterInsVo(petId);
  if (!post) station(slot, petId, onDone);
  else if (post === slot) InstallationNetCmd.ins.leave(slot, slot.staff.enterPetIndex(petId), onDone);
  else if (slot.staff.checkPetCanEnterIndex() < 0) App.tips.toast('驻位已满');
  else {
    const question = '该侠客已委任在别处，若继续委任则会自动取消该侠客的委任状态，是否继续委任';
    ConfirmWin.openTips(question, () => dismiss(petId, () => station(slot, petId, onDone)));
  }
}

/** Takes a companion from his work, wherever that is. */
export function dismiss(petId: Id, onDone: () => void): void {
  const post = InstallationDataMgr.ins.getPetEnterInsVo(petId);
  if (post) InstallationNetCmd.ins.leave(post, post.staff.enterPetIndex(petId), onDone);
}

/** The buildings in which companions work, and the next one to be built. */
export function enterInfos(): InstallationVoData[] {
  const slots = InstallationModule.ins.slots.filter(({ staff }) => staff.enterLevelInfo().length > 0);
  const next = slots.find((slot) => !slot.isBuildComplete());
  return [...slots.filter((slot) => slot.isBuildComplete()), ...(next ? [next] : [])];
}

function station(slot: InstallationVoData, petId: Id, onDone: () => void): void {
  const place = slot.staff.checkPetCanEnterIndex(true);
  if (place >= 0) InstallationNetCmd.ins.enter(slot, { [place]: petId }, onDone);
}
