import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, spine, view } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsStateMgr } from '../DartsStateMgr';
import { DartsDetailWin } from '../detail/DartsDetailWin';
import { DartsUnLockDetailWin } from '../detail/DartsUnLockDetailWin';
import type { DartsRow } from '../rows';
import { DartsFigure } from '../view/DartsFigure';
import { cardProgress } from '../view/shown';

const FIGURE_Y = 28;

const DartsHandBookRewItemH = bind(
  CBaseView,
  {
    groundImg: image('', { x: 0, y: FIGURE_Y, w: 136, h: 136 }),
    uiSpine: spine('', { x: 0, y: FIGURE_Y, scale: 1.24, visible: false }),
    figure: view(() => DartsFigure, { x: 0, y: FIGURE_Y, scale: 0.52 }),
    levelTF: label('', { x: 60, y: -22, align: 'right', size: TypeSize.small, ...ON_PICTURE }),
    deployImg: image('seal_已装', { x: -48, y: 76, w: 56, h: 56 }),
    gradeImg: image('badge_升', { x: 56, y: 80, w: 40, h: 40 }),
    activeImg: image('seal_合成', { x: 48, y: 76, w: 56, h: 56 }),
    plateImg: image(LookPicture.plate, { x: 0, y: -60, w: 140, h: 36, stretch: true }),
    nameTF: label('', { x: 0, y: -60, w: 144, ...ON_PICTURE }),
    progressTF: label('', { x: 0, y: -92, size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 148, h: 208 },
);

/** A weapon in the handbook. Its skeletons run only while it is in sight. */
@component('DartsHandBookRewItem')
export class DartsHandBookRewItem extends DartsHandBookRewItemH {
  private shown: DartsRow | undefined;

  override onInit(): void {
    this.addClick(this, this.onTap);
  }

  setData(row: DartsRow): void {
    const model = DartsModule.ins;
    const weapon = model.GetDartsData(row.id);
    this.shown = row;
    this.groundImg.skin = QualityUtil.getQualityUrl(row.quality);
    this.figure.isGreyed = this.groundImg.gray = !weapon;
    this.nameTF.text = row.name;
    this.nameTF.strokeColor = handbookStrokeOf(row.quality);
    this.levelTF.text = `${weapon?.level ?? 0}级`;
    this.progressTF.text = cardProgress(row).text;
    this.activeImg.visible = model.canMake(row);
    this.gradeImg.visible = !!weapon?.IsCanUpgrade();
    this.deployImg.visible = model.IsInDeploy(row.id);
  }

  /** Runs the skeletons, or stops them. One that is running goes on. */
  setInSight(isInSight: boolean): void {
    const { shown, uiSpine } = this;
    if (!shown) return;
    if (isInSight) this.figure.show(shown);
    else this.figure.stop();
    uiSpine.visible = isInSight && !!DartsModule.ins.GetDartsData(shown.id);
    const clip = DartsQualityConfigLO.get(shown.quality)?.handbookSpine || 'liu';
    if (!uiSpine.visible) uiSpine.stopAni();
    else if (uiSpine.isPause || uiSpine.action !== clip) {
      void uiSpine.initByUrl('anqi_pinzhi');
      uiSpine.playAni(clip, true);
    }
  }

  private onTap(): void {
    const { shown } = this;
    if (!shown) return;
    if (DartsModule.ins.GetDartsData(shown.id)) DartsDetailWin.openUI(shown);
    else if (DartsModule.ins.canMake(shown)) DartsStateMgr.ins.getDartsCompositeFragmentOneId(shown.id);
    else DartsUnLockDetailWin.openUI(shown);
  }
}

export function handbookStrokeOf(quality: number): string {
  return DartsQualityConfigLO.get(quality)?.handbookStrokeColor || '#30529F';
}
