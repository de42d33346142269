import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followReconnection } from '#login/account/followReconnection';
import { CostList } from '#model/cell/CostList';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, column, list, richText, stack, title, view } from '#ui/layout/pieces';
import { MartialArtsSelectMgr } from '../../growth/MartialArtsSelectMgr';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { skinStageHeight } from '../../view/CardTab';
import { STAGE_GOLD } from '../../view/cell/cardSheet';
import { MartialArtsKaPaiItem } from '../../view/cell/MartialArtsKaPaiItem';
import { playPreview } from '../../view/playPreview';
import { MartialArtsSkinMgr, type SkinRow, skinsOf } from '../MartialArtsSkinMgr';
import { MartialArtsSkinMsg } from '../MartialArtsSkinMsg';
import { MartialArtsSkinItem } from './MartialArtsSkinItem';
import { GAIN_WIDTH, MartialArtsSkinTypeAttrItem } from './MartialArtsSkinTypeAttrItem';

/** Where the gains begin on the lowest stage. */
const GAINS_TOP = 104;

const MartialArtsSkinViewH = bind(
  CBaseView,
  {
    kaPaiItem: view(() => MartialArtsKaPaiItem),
    // Beside the card, where other tabs have its numbers.
    gainBox: column(
      { x: 156, wtop: GAINS_TOP, w: GAIN_WIDTH, gap: 12, live: true },
      {
        nameTF: title('', { w: GAIN_WIDTH, size: 44, color: STAGE_GOLD, stroke: Look.ink }),
        activeAttrItem: view(() => MartialArtsSkinTypeAttrItem),
        wearAttrItem: view(() => MartialArtsSkinTypeAttrItem),
      },
    ),
    skinList: list(() => MartialArtsSkinItem, { horizontal: true, h: 216, grow: false }),
    conditionBox: stack(
      { w: 592, grow: true },
      { conditionHtml: richText('', { x: 0, y: 0, w: 592, align: 'center', color: Look.cinnabar }) },
    ),
    costBox: view(() => CostList),
    bottomBox: box(
      { w: 640, h: 88 },
      {
        playBtn: button('演武', { x: -232, y: 0, w: 136, h: 72 }),
        sureBtn: button('穿戴', { x: 0, y: 0, w: 280, h: 88, main: true }),
      },
    ),
  },
  { w: 640, h: 976, gap: 12 },
);

/** What the skin still waits for. */
function conditionText({ id, conditionId, nameConID, battleConId }: SkinRow): string {
  const awaited = MartialArtsSkinMgr.ins.isActive(id)
    ? [
        [nameConID, '名称特效'],
        [battleConId, '战斗特效'],
      ]
    : [[conditionId, '自动激活']];
  const [condition, what] = awaited.find(([each]) => !ConditionMgr.checkCondition(each)) ?? [];
  return condition ? `${ConditionMgr.conditionDesc(condition)}${what}` : '';
}

/** The tab on which the selected card tries skins on, and wears one. */
@component('MartialArtsSkinView')
export class MartialArtsSkinView extends MartialArtsSkinViewH {
  private skin: SkinRow | undefined;

  override onInit(): void {
    this.kaPaiItem.valuesBox.visible = this.kaPaiItem.togetherBox.visible = false;
    const stretch = () => {
      const height = skinStageHeight(this.h);
      this.kaPaiItem.stretch(height);
      this.gainBox.wtop = GAINS_TOP + (height - skinStageHeight(0)) / 2;
    };
    this.addListener(this, NodeEvent.SIZE_CHANGED, stretch);
    stretch();
  }

  override regView(): void {
    this.regViewFun(MartialArtsSkinMgr.ins, MartialArtsSkinMsg.MARTIAL_ARTS_ACTIVE_SKIN, this.updateView);
    this.regViewFun(MartialArtsSkinMgr.ins, MartialArtsSkinMsg.MARTIAL_ARTS_WEAR_SKIN, this.updateView);
    this.regViewFun(MartialArtsSelectMgr.ins, MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE, this.onUpdate);
    followReconnection(this, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
    this.addClick(this.playBtn, () => playPreview(this.skin?.reportId, '暂无战报'));
    this.skinList.renderHandler = (item, index) =>
      item.setData(this.skinList.getItem(index), this.skin?.id, this.card?.skinId());
    this.skinList.selectHandler = (index) => {
      this.skin = this.skinList.getItem(index);
      this.updateView();
    };
  }

  onUpdate(): void {
    const { card } = this;
    if (!card) return;
    const skins = skinsOf(card.baseId);
    const index = Math.max(
      0,
      skins.findIndex(({ id }) => id === card.skinId()),
    );
    this.skin = skins[index];
    this.updateView();
    this.skinList.scrollTo(index);
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.cardOn(this);
  }

  private updateView(): void {
    const { card, skin } = this;
    if (!card || !skin) return;
    const isActive = MartialArtsSkinMgr.ins.isActive(skin.id);
    const canActivate = !isActive && ConditionMgr.checkCondition(skin.conditionId);
    MartialArtsSkinMgr.ins.clearOneRed(card.baseId);
    this.skinList.array = skinsOf(card.baseId);
    this.kaPaiItem.setData(card, skin.id, false);
    this.nameTF.text = skin.name;
    this.activeAttrItem.setData(true, skin.activeValues);
    this.wearAttrItem.setData(false, skin.wearValues);
    this.conditionHtml.text = conditionText(skin);
    this.costBox.setCosts(canActivate ? skin.activeCosts : undefined);
    this.playBtn.visible = !!skin.reportId;
    this.sureBtn.visible = isActive || canActivate;
    this.sureBtn.text = isActive ? '穿戴' : '激活';
    this.sureBtn.gray = isActive && card.skinId() === skin.id;
  }

  @ClickInterval(500)
  private confirm(): void {
    const { card, skin } = this;
    if (!card || !skin) return;
    if (!MartialArtsSkinMgr.ins.isActive(skin.id)) this.activate(skin);
    else if (card.skinId() === skin.id) App.tips.toast('当前已穿戴该皮肤');
    else MartialArtsNetCmd.ins.wearSkin(card.onlyId, skin.id);
  }

  private activate({ id, conditionId, free, activeCosts }: SkinRow): void {
    if (!ConditionMgr.checkCondition(conditionId, true)) return;
    if (free || activeCosts?.isEnough(true) !== false) MartialArtsNetCmd.ins.activeSkin([id]);
  }
}
