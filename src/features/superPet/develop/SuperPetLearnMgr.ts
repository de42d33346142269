import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetRecord } from '../records';
import { refuse } from '../refuse';
import { SuperPetSuccessGetSkillScene } from '../result/SuperPetSuccessGetSkillScene';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetGetSkillType } from '../superPetTypes';
import { SuperPetSkillBookVoData } from './SuperPetSkillBookVoData';

const NO_BOOK = '技能书不足';
const ABOVE_QUALITY = '学习的技能等级超过品质上限';
const AT_TOP_LEVEL = '技能等级超出已达到上限';

/** The player's skill books, and what a pet can learn from them. */
@SingletonM
export class SuperPetLearnMgr extends Listener {
  declare static readonly ins: SuperPetLearnMgr;

  private readonly _skillBookMap = new Map<number, SuperPetSkillBookVoData>();

  init(books: Record<number, number> = {}): void {
    this._skillBookMap.clear();
    for (const [bookId, count] of Object.entries(books)) this.addOneSkillBookVo(Number(bookId), count);
  }

  addOneSkillBookVo(bookId: number, count: number): void {
    const book = this.getSkillBookVo(bookId) ?? SuperPetSkillBookVoData.createVo(bookId);
    book.updateVo(count);
    this._skillBookMap.set(bookId, book);
  }

  getSkillBookVo(bookId: number): SuperPetSkillBookVoData | undefined {
    return this._skillBookMap.get(bookId);
  }

  /** The owned ones, the highest level first. */
  getSkillBookVoByQuality(quality: number): SuperPetSkillBookVoData[] {
    return [...this._skillBookMap.values()]
      .filter((book) => book.quality === quality && book.bookNum > 0)
      .sort((a, b) => b.skillLevel - a.skillLevel || b.bookNum - a.bookNum || b.baseId - a.baseId);
  }

  /** All qualities from the lowest on. */
  getAllSkillQuality(): number[] {
    const qualities = SuperPetSkillLevelBookAssortConfigLO.getAll().map(({ quality }) => quality);
    return [...new Set(qualities)].sort((a, b) => a - b);
  }

  /** Where a book goes unasked: to the slot that has its skill, else to the first empty one. */
  slotFor(petId: Id, bookId: number): SuperPetSkillVoData | undefined {
    const slots = SuperPetModule.ins.getPetVoById(petId)?.getPassiveSkillVos();
    return this.knownSkill(petId, bookId) ?? slots?.find((slot) => !slot.hasSkill);
  }

  isCanClickLearnBtn(petId: Id, bookId: number): boolean {
    const pet = SuperPetModule.ins.getPetVoById(petId);
    const book = this.getSkillBookVo(bookId);
    if (!pet || !book) return false;
    if (book.bookNum <= 0) return refuse(NO_BOOK);
    if (book.skillLevel > pet.skillLimitLevel) return refuse(ABOVE_QUALITY);
    const known = this.knownSkill(petId, bookId);
    if (known?.isMaxLevel) return refuse(AT_TOP_LEVEL);
    return !known || known.skillLevel < pet.skillLimitLevel || refuse(ABOVE_QUALITY);
  }

  /** A book that is no better than what the pet knows raises the skill by one level. */
  isCanC2SLearnSkill(petId: Id, bookId: number, slot: number, showTips = true): boolean {
    const pet = SuperPetModule.ins.getPetVoById(petId);
    if (!pet?.getSkillVoByPosId(slot)) return false;
    const book = this.getSkillBookVo(bookId);
    if (!book || book.bookNum <= 0) return refuse(NO_BOOK, showTips);
    if (book.skillLevel > pet.skillLimitLevel) return refuse(ABOVE_QUALITY, showTips);
    const known = this.knownSkill(petId, bookId);
    if (known && known.posId !== slot) return refuse('请选择相同类型的技能', showTips);
    if (!known || known.skillLevel < book.skillLevel) return true;
    if (!known.nextSkillLevelLo) return refuse(AT_TOP_LEVEL, showTips);
    return known.skillLevel < pet.skillLimitLevel || refuse(ABOVE_QUALITY, showTips);
  }

  updateSkillBookLearn(petId: Id, bookId: number, slot: number, { superPetVo }: { superPetVo: SuperPetRecord }): void {
    const pet = SuperPetModule.ins.getPetVoById(petId);
    const book = this.getSkillBookVo(bookId);
    if (!pet || !book) return;
    book.updateVo(-1);
    const replaceSkillVo = pet.getSkillVoByPosId(slot);
    SuperPetSuccessGetSkillScene.openUI({
      type: SuperPetGetSkillType.SKILL_BOOK,
      getSkillVo: superPetVo.skillInfo?.[slot],
      replaceSkillVo,
      isAddPassive: !replaceSkillVo?.hasSkill,
    });
    pet.updateVo(superPetVo);
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.SKILL_BOOK_LEARN);
  }

  /** Lit once the player has had a book, also when it is used up. */
  updateRed(): boolean {
    return this._skillBookMap.size > 0;
  }

  private knownSkill(petId: Id, bookId: number): SuperPetSkillVoData | undefined {
    const skillId = this.getSkillBookVo(bookId)?.skillId;
    const learned = SuperPetModule.ins.getPetVoById(petId)?.getPassiveSkillVos(true);
    return skillId ? learned?.find((skill) => isSameId(skill.skillId, skillId)) : undefined;
  }
}
