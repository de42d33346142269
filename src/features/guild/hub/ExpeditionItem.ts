import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { showRedPointOf } from '#main/opening/showRedPointOf';
import { captionOf } from '#main/opening/UiSettings';
import { BANNER_GOLD } from '#model/cell/bannerTitle';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { column, countdown, image, label, title, view } from '#ui/layout/pieces';
import { ExpeditionMgr } from '../hall/ExpeditionMgr';
import { CorpsGatherBtn } from '../notice/CorpsGatherBtn';

const SIZE = { w: 560, h: 152 };
const LINE = { w: 264, align: 'left', ...ON_PICTURE } as const;

const ExpeditionItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, ...SIZE }),
    emblemImg: image('', { x: -204, y: 0, w: 112, h: 112 }),
    textBox: column(
      { x: 12, y: 0, w: 264, h: 120, gap: 4, justify: 'center', align: 'start', live: true },
      {
        titleTF: title('', { w: 264, align: 'left', color: BANNER_GOLD, stroke: Look.ink }),
        infoTF: label('', LINE),
        timeTF: countdown('$1', { ...LINE, wrap: true }),
      },
    ),
    gatherView: view(() => CorpsGatherBtn, { x: 176, y: 0 }),
    redPoint: redPoint(),
  },
  SIZE,
);

export interface Expedition {
  uiId: string;
  color: string;
  emblem: string;
}

/** An activity of the guild: what goes on, or what keeps it closed. */
@component('ExpeditionItem')
export class ExpeditionItem extends ExpeditionItemH {
  declare dataSource: Expedition;

  override onShow(): void {
    this.addClick(this.bgImg, this.enter, true);
  }

  setData({ uiId, color, emblem }: Expedition): void {
    this.bgImg.skin = `ui_banner_${color}`;
    this.emblemImg.skin = `ui_emblem_${emblem}`;
    this.gatherView.setKind(uiId);
    this.draw();
  }

  private draw(): void {
    const { uiId } = this.dataSource;
    const row = UiSettingLO.get(uiId);
    if (!row) return;
    const isOpen = ExpeditionMgr.ins.isOpen(uiId);
    const { conditionTimer, conditionDescTimer, conditionDesc } = ExpeditionMgr.ins.get(uiId);
    const isAllowed = ConditionMgr.checkCondition(row.conditionID, false);
    const end = (isAllowed && conditionTimer?.()) || 0;
    this.titleTF.text = captionOf(row);
    this.bgImg.gray = this.emblemImg.gray = !isOpen;
    showRedPointOf(this.redPoint, isOpen ? row : undefined);
    this.timeTF.setTemplate(conditionDescTimer?.() ?? '$1');
    this.timeTF.set(end, () => this.draw());
    const reason = isAllowed ? conditionDesc?.() : ConditionMgr.conditionDesc(row.conditionID);
    this.infoTF.text = isOpen || end > 0 ? '' : (reason ?? '');
    this.infoTF.visible = this.infoTF.text !== '';
    this.timeTF.visible = end > 0;
  }

  private enter(): void {
    const { uiId } = this.dataSource;
    if (ExpeditionMgr.ins.checkClick(uiId)) MainUIMgr.ins.openFun(uiId);
  }
}
