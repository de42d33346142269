import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { QualityUtil } from '#model/quality/QualityUtil';
import { showSlots } from '../../cell/SuperPetDevelopPassiveSkillItem';
import { SuperPetModule } from '../../model/SuperPetModule';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetDevelopSkillItemType, SuperPetSelectMode, SuperPetSkillChangeType } from '../../superPetTypes';
import { SuperPetSurveySelectPetWin } from '../../survey/view/SuperPetSurveySelectPetWin';
import { followDevelopment } from '../followDevelopment';
import { SuperPetLearnMgr } from '../SuperPetLearnMgr';
import type { SuperPetSkillBookVoData } from '../SuperPetSkillBookVoData';
import { SuperPetDevelopSkillChangeScene } from './SuperPetDevelopSkillChangeScene';
import { asReward } from './SuperPetLearnBookItem';
import { SuperPetLearnViewH } from './SuperPetLearnView.h';

/** The tab in which a pet learns from a book. */
@component('SuperPetLearnView')
export class SuperPetLearnView extends SuperPetLearnViewH {
  private petId: Id | undefined;
  private bookId: number | undefined;

  override regView(): void {
    this.regViewFun(SuperPetModule.ins, [SuperPetMsg.GET_SUPER_PET, SuperPetMsg.GET_SKILL_BOOK], this.refresh);
    followDevelopment(this, this.refresh);
    // The chosen book may have been learned by a request whose reply was lost.
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.dropBook);
    this.regViewFun(SuperPetLearnMgr.ins, SuperPetMsg.SKILL_BOOK_LEARN, this.dropBook);
  }

  override onShow(): void {
    this.addClick(this.chageBtn, this.choosePet);
    this.addClick(this.learnBtn, this.learn);
    this.tabList.selectHandler = () => this.dropBook();
    this.bookList.renderHandler = (item, index) => {
      const book = this.bookList.getItem(index);
      item.setData(book, book.baseId === this.bookId);
    };
    this.bookList.selectHandler = (index) => {
      this.bookId = this.bookList.getItem(index)?.baseId;
      this.refresh();
    };
  }

  onUpdate(petId: Id | undefined): void {
    this.petId = petId;
    this.tabList.array = SuperPetLearnMgr.ins.getAllSkillQuality().map((quality) => QualityUtil.qualityName(quality));
    this.tabList.selectIndex = 0;
    this.dropBook();
    this.bookList.scrollTo(0);
  }

  private get pet(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getShownVo(this.petId);
  }

  private get book(): SuperPetSkillBookVoData | undefined {
    return this.bookId === undefined ? undefined : SuperPetLearnMgr.ins.getSkillBookVo(this.bookId);
  }

  private dropBook(): void {
    this.bookId = undefined;
    this.refresh();
  }

  private refresh(): void {
    const { pet, book } = this;
    if (!pet) return;
    const quality = SuperPetLearnMgr.ins.getAllSkillQuality()[this.tabList.selectIndex] ?? 0;
    this.stage.show(pet);
    showSlots(this.skillBox, pet, SuperPetDevelopSkillItemType.ON_LEARN);
    this.bookList.array = SuperPetLearnMgr.ins.getSkillBookVoByQuality(quality);
    this.noBookTF.visible = this.bookList.array.length === 0;
    this.detailBox.visible = !!book;
    this.emptyTF.visible = this.learnBtn.gray = !book;
    if (!book) return;
    this.detailItem.setData(asReward(book));
    this.detailTF.text = book.skillName;
    this.detailTF.fontColor = book.skillAssortLo?.color || '#89D1FF';
    this.detailTF.strokeColor = book.skillAssortLo?.stroke || '#44729B';
    this.skillDescHtml.text = book.skillDesc;
    this.outcomeTF.text = outcomeOf(book, pet);
  }

  private choosePet(): void {
    if (!this.pet) return;
    SuperPetSurveySelectPetWin.openUI(this.pet, SuperPetSelectMode.LEARN, ({ id }) => {
      this.petId = id;
      this.refresh();
    });
  }

  private learn(): void {
    const { pet, book } = this;
    const books = SuperPetLearnMgr.ins;
    if (!book) App.tips.toast('请先选择技能书');
    if (!pet || !book || !books.isCanClickLearnBtn(pet.id, book.baseId)) return;
    const handler = (slot: number, close?: () => void) => {
      if (!books.isCanC2SLearnSkill(pet.id, book.baseId, slot)) return;
      SuperPetNetCmd.ins.skillBookLearn(pet.id, book.baseId, slot, close);
    };
    const slot = books.slotFor(pet.id, book.baseId);
    if (slot) handler(slot.posId);
    else
      SuperPetDevelopSkillChangeScene.openUI({
        type: SuperPetSkillChangeType.LEARN,
        petVo: pet,
        resultSkillVo: book,
        handler,
      });
  }
}

/** What the pet would have of the book. */
function outcomeOf({ baseId, skillLevel }: SuperPetSkillBookVoData, { id, skillLimitLevel }: SuperPetVoData): string {
  if (skillLevel > skillLimitLevel) return '超过品质上限';
  const slot = SuperPetLearnMgr.ins.slotFor(id, baseId);
  if (!slot) return '需替换一个技能';
  if (!slot.hasSkill) return '学入空格';
  if (slot.isMaxLevel || slot.skillLevel >= skillLimitLevel) return `${slot.skillLevel}级 已达上限`;
  return `${slot.skillLevel}级 → ${Math.max(skillLevel, slot.skillLevel + 1)}级`;
}
