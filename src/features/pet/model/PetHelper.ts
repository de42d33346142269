import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { offered } from '#model/lateModel';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { iconOf, releaseQuestion, resetCostOf, resetQuestion } from '../growth/refunds';
import { PetCostConfirmWin } from '../growth/view/PetCostConfirmWin';
import { PetMsg } from '../PetMsg';
import { PetNetCmd } from '../PetNetCmd';
import type { PetRecord } from '../records';
import type { OfferEntry } from '../summon/PetOffer';
import { PetLookups, type PetSkill } from './PetLookups';
import { PetModule } from './PetModule';
import type { PetBuffMap, PetVo } from './PetVo';
import { NO_POSITION, PetCellEvent, PetLineupPos } from './petTypes';

declare module '#model/lateModel' {
  interface Managers {
    PetHelper: PetHelper;
  }
}

const RARE_QUALITY = 5;

/** What is checked and asked before a request about a companion goes out. Table look-ups are in `PetLookups`. */
@offered('PetHelper')
@SingletonM
export class PetHelper extends PetLookups {
  declare static readonly ins: PetHelper;

  /** The companion whose soul window is open. */
  soulPet: PetVo | undefined;

  /** Static in `PetLookups`, too; the idle battle can only reach the instance. */
  getSkills(kind: number, stage: number): PetSkill[] {
    return PetHelper.getSkills(kind, stage);
  }

  isOpenSoul(): boolean {
    return PetModule.ins.isOpenSoul();
  }

  refreshTab(first: unknown, second: unknown): void {
    this.updateModel(PetMsg.REFRESH_TAB, [first, second]);
  }

  // Level, reset, release

  petLvUp(record: PetRecord | undefined): void {
    const pet = record && PetModule.ins.getPet(record.petId);
    if (!pet) return;
    if (pet.isMax) App.tips.toast('已经是最大等级');
    else if (pet.currentLvConfig?.cost?.isEnough(true)) PetNetCmd.ins.petLvUp(pet.petId);
  }

  releasePet(petId: Id): void {
    const pet = PetModule.ins.getPet(petId);
    if (!pet) return;
    const release = (answer: string) => {
      if (answer === 'SURE') PetNetCmd.ins.releasePet(petId);
    };
    if (pet.vo.lockStatus) App.tips.toast('上锁的侠客禁止归隐');
    else if (pet.isBattle) App.tips.toast('战斗中不能归隐');
    else if (pet.isOtherLineup) App.tips.toast('侠客已在其他分身上阵');
    else PetCostConfirmWin.openUI(releaseQuestion(pet), release, '归隐');
  }

  resetPet(petId: Id): void {
    const pet = PetModule.ins.getPet(petId);
    if (!pet) return;
    const cost = resetCostOf(pet);
    const canReset = () => {
      if (pet.level <= 1) App.tips.toast('已是最低等级');
      return pet.level > 1;
    };
    const reset = (answer: string) => {
      // An earlier reset may have been answered since.
      if (answer === 'SURE' && canReset() && (cost?.isEnough(true) ?? true)) PetNetCmd.ins.resetPet(petId);
    };
    if (canReset()) PetCostConfirmWin.openUI(resetQuestion(pet), reset, '重置', cost);
  }

  // Lineup

  /** Without a position: the first that is free. */
  lineupPet(pet: PetVo, position?: number): void {
    const target = position || this.getEmptyAssistPos();
    const hasMain = !!PetModule.ins.battlePetId;
    if (hasMain && target === NO_POSITION) App.tips.toast('当前可上阵槽位已满');
    else if (hasMain && this.isAssistPos(target)) this.lineUpAssistPet(pet.petId, target);
    else PetNetCmd.ins.petBattle(pet.petId);
  }

  lineUpAssistPet(petId: Id, position: number): void {
    PetNetCmd.ins.lineUpAssistPet({ ...PetModule.ins.assistPetMap, [position]: petId }, petId);
  }

  lineupAssistPetReplace(pet: PetVo, occupant: PetVo | undefined, position: number): void {
    const assists = { ...PetModule.ins.assistPetMap };
    if (!occupant) this.replaceEmptyPos(pet, position);
    else if (pet === occupant) App.tips.toast('与该位置的侠客相同,请重新选择');
    else if (pet.isAssist && occupant.isAssist) {
      PetNetCmd.ins.lineUpAssistPet({ ...assists, [pet.assistPos]: occupant.petId, [occupant.assistPos]: pet.petId });
    } else {
      const [toMain, toAssist] = occupant.isMainPos ? [pet, occupant] : [occupant, pet];
      if (toMain.isAssist) assists[toMain.assistPos] = toAssist.petId;
      PetNetCmd.ins.petBattle(toMain.petId, false, () => PetNetCmd.ins.lineUpAssistPet(assists));
    }
  }

  replaceEmptyPos(pet: PetVo, position: number): void {
    const model = PetModule.ins;
    const { petId, isMainPos, isAssist, assistPos } = pet;
    if (position === PetLineupPos.MAIN) {
      PetNetCmd.ins.petBattle(petId, true, () => {
        delete model.assistPetMap[assistPos];
      });
      return;
    }
    const assists = { ...model.assistPetMap };
    if (!isMainPos) delete assists[isAssist ? assistPos : position];
    const firstAssistant = assists[PetLineupPos.ASSIST_ONE] ?? assists[PetLineupPos.ASSIST_TWO] ?? null;
    assists[position] = model.isMaxAssistPet ? firstAssistant : petId;
    PetNetCmd.ins.lineUpAssistPet(assists, petId, () => {
      if (isMainPos) model.deleteMainBattlePet();
    });
  }

  getEmptyAssistPos(): number {
    const model = PetModule.ins;
    return model.assistPositions.find((each) => this.isEmptyPos(each) && model.isPositionOpen(each)) ?? NO_POSITION;
  }

  isEmptyPos(position: number): boolean {
    return !PetModule.ins.assistPetMap[position];
  }

  isAssistPos(position: number): boolean {
    return PetValueConfigLO.PET_ASSIST?.get(position) !== undefined;
  }

  /** The neighbour in the sorted list: the one before for "last", else the one after. */
  findPetDataByPos(petId: Id, direction: string): PetRecord | undefined {
    const { sortList } = PetModule.ins;
    const index = sortList.findIndex((record) => isSameId(record.petId, petId));
    return index < 0 ? undefined : sortList[index + (direction === 'last' ? -1 : 1)];
  }

  // Washing

  succinct(pet: PetVo | undefined): void {
    if (!pet) App.log.warn('洗炼了没有的侠客');
    else if (pet.baptizeLO?.costItems?.isEnough(true)) PetNetCmd.ins.succinct(pet.petId);
  }

  succinctCancelOrSave(pet: PetVo, save: boolean): void {
    const send = () => PetNetCmd.ins.succinctOperation(pet.petId, save);
    const warning = '<color=#FF8282><size=26>(不会返还消耗的道具)</size></color>';
    if (save) send();
    else ConfirmWin.openUIView(`取消后洗炼结果会消失，并保留原来的被动技能，是否确定？<br/>${warning}`, send);
  }

  changeSuccinctLock(pet: PetVo, key: number, isLocked: boolean): void {
    if (isLocked && pet.lockBuffNum + 1 >= pet.buffList.length) App.tips.toast('至少保留一个可洗炼的技能');
    else PetNetCmd.ins.succinctLock(pet.petId, key, isLocked);
  }

  /** The passives as they are, or as the waiting wash would leave them. */
  getPetRandomBuff(pet: PetVo, side: 'before' | 'later'): PetBuffMap {
    return side === 'before' ? pet.buffMap : this.mergeBuff({ ...pet.buffMap }, pet.succinctBuffMap);
  }

  mergeBuff<Buff>(target: Record<string, Buff>, source: Record<string, Buff>): Record<string, Buff> {
    return Object.assign(target, source);
  }

  // Summons and cells

  wish(entry: OfferEntry): void {
    PetNetCmd.ins.wish(entry.tempKey);
  }

  hasHighRarityPet(): boolean {
    return PetModule.ins.offer.holds(RARE_QUALITY);
  }

  buyCell({ costs }: { costs: CostSO }): void {
    ConfirmWin.openUIView(`是否消耗${iconOf(costs)}*${costs.amount}解锁一个侠客栏位？`, () => {
      if (costs.isEnough(true)) PetNetCmd.ins.buyCell();
    });
  }

  /** Cells count from 1. */
  checkCellEvent(cell: number): PetCellEvent {
    const { cellNumber, petCount } = PetModule.ins;
    if (cell <= Math.min(cellNumber, petCount)) return PetCellEvent.CLICK;
    return cell === cellNumber + 1 ? PetCellEvent.BUY : PetCellEvent.NONE;
  }

  /** Whether there is room for the companions among these rewards. */
  checkPetItem(rewards: readonly RewardRecord[]): boolean {
    return rewards.filter(({ type }) => type === RewardType.PET.name).length <= PetModule.ins.unlockEmptyNum;
  }
}
