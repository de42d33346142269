import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { GuideMgr } from '#main/guides/GuideMgr';
import { CostList } from '#model/cell/CostList';
import type { RewardCell } from '#model/cell/RewardCell';
import type { CostSO } from '#model/reward/CostSO';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, button, column, image, repeat, row, title, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { CultivationModule } from '../CultivationModule';
import { CultivationMsg } from '../CultivationMsg';
import { CultivationNetCmd } from '../CultivationNetCmd';
import { ingredientsOf, isComposable } from '../cultivationLines';
import { canWear } from '../MartialArtsCultivationOutsideVoData';
import { MartialArtsCultivateComposeTabItem } from './MartialArtsCultivateComposeTabItem';
import { MartialArtsCultivateCostItem } from './MartialArtsCultivateCostItem';

const MartialArtsCultivateComposeWinH = bind(CBaseWin, {
  titleTF: title('素材合成'),
  tabBox: repeat(() => MartialArtsCultivateComposeTabItem, { flow: 'row', gap: 28, justify: 'start', w: 544, h: 80 }),
  recipeBox: backed(
    column(
      { w: 560, pad: 24, gap: 8 },
      {
        targetItem: view(() => MartialArtsCultivateCostItem),
        jianImg: image('arrow', { w: 32, h: 32, angle: 90 }),
        ingredientBox: repeat(() => MartialArtsCultivateCostItem, { flow: 'row', gap: 24, w: 512, h: 144 }),
      },
    ),
    LookPicture.card,
  ),
  costBox: view(() => CostList),
  bottomBox: row(
    { gap: 16 },
    {
      jumpBtn: button('获取', { w: 144 }),
      composeBtn: button('合成', { w: 160 }),
      onekeyBtn: button('一键合成', { main: true }),
    },
  ),
});

interface Step {
  readonly materialId: number;
  /** How many of the material the step before needs. */
  readonly target: number;
}

/** One opening of the window. */
interface Job {
  readonly onlyId: number;
  readonly slot: number;
  /** The steps from the slot's material down to the one in hand. */
  readonly trail: Step[];
}

/** Composes the material for a slot, and on the way its ingredients. When it is there, it is worn. */
@component('MartialArtsCultivateComposeWin')
export class MartialArtsCultivateComposeWin extends MartialArtsCultivateComposeWinH {
  private job: Job | undefined;
  private isGuided = false;

  override regView(): void {
    this.regViewFun(CultivationModule.ins, CultivationMsg.MATERIAL_UPDATE, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.composeBtn, this.compose);
    this.addClick(this.onekeyBtn, this.composeAll);
    this.addClick(this.jumpBtn, () => this.targetItem.materialCell.rewardParser?.notEnoughHandler());
  }

  override onRefresh(onlyId: number, materialId: number, slot: number): void {
    this.job = { onlyId, slot, trail: [{ materialId, target: 1 }] };
    this.isGuided = false;
    this.updateView();
  }

  override onHide(): void {
    this.job = undefined;
  }

  /** For guides: the first ingredient that is composed itself. */
  getComposeMaterialItem(): RewardCell | undefined {
    this.isGuided = true;
    const index = ingredientsOf(this.step?.materialId ?? 0).findIndex(({ code }) => isComposable(code));
    return this.ingredientBox.items[index]?.materialCell;
  }

  isCanClickComposeBtn(): boolean {
    return (this.job?.trail.length ?? 0) > 1;
  }

  getComposeBtn(): Button {
    return this.composeBtn;
  }

  private get step(): Step | undefined {
    return this.job?.trail.at(-1);
  }

  private updateView(): void {
    const { job, step } = this;
    if (!job || !step) return;
    this.tabBox.show(job.trail, (tab, each, index) =>
      tab.setData(each.materialId, { isFirst: index === 0, isCurrent: each === step }, () => this.goBackTo(index)),
    );
    this.targetItem.setData(step.materialId, step.target);
    this.ingredientBox.show(ingredientsOf(step.materialId), (item, ingredient) => {
      item.setData(ingredient.code, ingredient.amount);
      item.materialCell.setClickHandler(() => this.openIngredient(ingredient));
    });
    this.costBox.setCosts(CultivationMaterialConfigLO.get(step.materialId)?.costs);
  }

  private goBackTo(index: number): void {
    this.job?.trail.splice(index + 1);
    this.updateView();
  }

  private openIngredient(ingredient: CostSO): void {
    if (isComposable(ingredient.code)) {
      this.job?.trail.push({ materialId: ingredient.code, target: ingredient.amount });
      this.updateView();
      WindowMgr.ins.eventSelectViewEnd();
    } else if (ingredient.isEnough(true)) {
      ingredient.parser?.clickHandler(this.node);
    }
  }

  @ClickInterval(500)
  private compose(): void {
    const { job, step } = this;
    const material = step && CultivationMaterialConfigLO.get(step.materialId);
    if (!job || !material) return;
    if (this.isGuided) GuideMgr.ins.submitTaskOf('MartialArtsCultivateComposeGuide');
    if (material.composeCosts?.isEnough(true) && material.costs?.isEnough(true) !== false) {
      CultivationNetCmd.ins.compose(material.id, 1, () => this.goOn(job));
    }
  }

  @ClickInterval(500)
  private composeAll(): void {
    const { job, step } = this;
    if (!job || !step) return;
    const missing = Math.max(1, step.target - CultivationModule.ins.material2Num(step.materialId));
    if (CultivationModule.ins.topOneKeyComposeMateria(step.materialId, missing, true)) {
      CultivationNetCmd.ins.oneKeyCompose(step.materialId, missing, () => this.goOn(job));
    }
  }

  /** Goes back after a result: to what needed the material, which at the top is the slot. */
  private goOn(job: Job): void {
    const { step } = this;
    if (job !== this.job || !step || CultivationModule.ins.material2Num(step.materialId) < step.target) return;
    if (job.trail.length > 1) {
      this.goBackTo(job.trail.length - 2);
      return;
    }
    const slot = MartialArtsModule.ins.martialArtsVoToOnlyId(job.onlyId)?.cultivationVo.slots[job.slot];
    if (slot && canWear(slot)) CultivationNetCmd.ins.cultivate(job.onlyId, { [job.slot]: slot.materialId });
    this.closeSelf();
  }
}
