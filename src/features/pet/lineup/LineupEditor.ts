import { App } from '#framework/App';
import { PetModule } from '../model/PetModule';
import type { PetVo } from '../model/PetVo';
import { LINEUP_POSITIONS, PetLineupPos } from '../model/petTypes';
import { PetNetCmd } from '../PetNetCmd';
import type { AssistPets } from '../records';

/** The choice of a companion for one position of the lineup, and the requests that put it there. */
export class LineupEditor {
  position = PetLineupPos.MAIN;
  selectPet: PetVo | undefined;
  /** Whether the occupant's own kind is refused too. */
  refusesOccupantKind = false;

  get occupant(): PetVo | undefined {
    return PetModule.ins.getPetByPos(this.position);
  }

  /** The battle companion can swap with an assistant, but not leave its position empty. */
  filterList(): PetVo[] {
    const model = PetModule.ins;
    const all = model.sortList.flatMap(({ petId }) => model.getPet(petId) ?? []);
    return this.position === PetLineupPos.MAIN || this.occupant ? all : all.filter((pet) => !pet.isMainPos);
  }

  /** Selects the companion if it is a candidate, else the first that is; for an empty position, the first that may go there. */
  select(pet: PetVo | undefined): void {
    const candidates = this.filterList();
    const first = this.occupant ? undefined : candidates.find((each) => !this.objectionTo(each));
    this.selectPet = pet && candidates.includes(pet) ? pet : (first ?? candidates[0]);
  }

  /** Whether confirming would move or remove a companion who stands in the lineup. */
  get isReplacing(): boolean {
    return this.occupant !== this.selectPet && (!!this.occupant || !!this.selectPet?.isBattle);
  }

  /** True after the last reply; false at once, with a toast, when nothing was sent. */
  async confirm(): Promise<boolean> {
    const pet = this.selectPet;
    const objection = pet ? this.objectionTo(pet) : '未选择上阵侠客';
    if (objection) App.tips.toast(objection);
    else if (pet) await this.deploy(pet);
    return !objection;
  }

  private objectionTo(pet: PetVo): string | undefined {
    if (this.refusesOccupantKind && this.occupant?.name === pet.name) return '不可上阵同名侠客';
    if (this.occupant === pet) return '该侠客已上阵';
    if (this.position === PetLineupPos.MAIN || pet.isMainPos) return undefined;
    const others = LINEUP_POSITIONS.filter((position) => position !== this.position);
    return others.some((each) => PetModule.ins.getPetByPos(each)?.name === pet.name) ? '不可上阵同名侠客' : undefined;
  }

  private async deploy(pet: PetVo): Promise<void> {
    const isForMain = this.position === PetLineupPos.MAIN;
    if (isForMain && !pet.isBattle) await PetNetCmd.ins.petBattlePromise(pet.petId);
    else if (isForMain || pet.isMainPos) await swapWithMain(isForMain ? pet.position : this.position);
    else await PetNetCmd.ins.lineUpAssistPetPromise({ ...PetModule.ins.assistPetMap, [this.position]: pet.petId });
  }
}

/** The second request goes only when the first was granted, or the battle companion would stand in two places. */
async function swapWithMain(position: number): Promise<void> {
  const { assistPetMap, battlePetId } = PetModule.ins;
  const assistant = assistPetMap[position];
  const assists: AssistPets = { ...assistPetMap, [position]: battlePetId };
  if (!assistant || !(await PetNetCmd.ins.petBattlePromise(assistant))) return;
  await PetNetCmd.ins.lineUpAssistPetPromise(assists);
}
