import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, list, progress, stack, title } from '#ui/layout/pieces';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { StarStage } from '../../buildings/Staff';
import { starProgress } from '../starProgress';

const COLUMNS = [-184, 0, 176] as const;

const InstallationSettledStageItemH = bind(
  CBaseView,
  {
    diImg: image(LookPicture.band, { x: 0, y: 0, w: 552, h: 56, stretch: true }),
    stageTF: label('', { x: COLUMNS[0], y: 0 }),
    starTF: label('', { x: COLUMNS[1], y: 0 }),
    addTF: label('', { x: COLUMNS[2], y: 0, color: Look.jade }),
    hereImg: image(LookPicture.selected, { x: 0, y: 0, w: 560, h: 60, stretch: true }),
  },
  { w: 560, h: 60 },
);

interface StageRow {
  row: StarStage;
  index: number;
  isReached: boolean;
}

/** How many stars a stage takes, and what it adds. */
@component('InstallationSettledStageItem')
export class InstallationSettledStageItem extends InstallationSettledStageItemH {
  setData({ row, index, isReached }: StageRow): void {
    this.diImg.visible = index % 2 === 1;
    this.stageTF.text = `${row.stage}阶`;
    this.starTF.text = `${row.star}星`;
    this.addTF.text = `+${StringUtil.num2Per(row.per)}`;
    this.hereImg.visible = isReached;
  }
}

const InstallationSettledStageWinH = bind(CBaseWin, {
  titleTF: title('驻守星阶'),
  stepTF: label('', { size: TypeSize.title }),
  barBox: stack(
    { w: 480, h: 32 },
    {
      proBar: progress({ x: 0, y: 0, w: 480, h: 32 }),
      proTF: label('', { x: 0, y: 0, size: TypeSize.small, ...ON_PICTURE }),
    },
  ),
  descTF: label('', { w: 520, wrap: true, color: Look.fadedInk }),
  list: list(() => InstallationSettledStageItem, { h: 480, gap: 0, grow: false }),
});

/** What the stars of all who work in a building add to its yield. */
@component('InstallationSettledStageWin')
export class InstallationSettledStageWin extends InstallationSettledStageWinH {
  override onShow({ staff, baseLo }: InstallationVoData): void {
    const [stage, nextStage] = [staff.curStageLo(), staff.nextStageLo()];
    const { value, next, share } = starProgress(staff);
    this.stepTF.text = nextStage ? `${stage?.stage ?? 0}阶 → ${nextStage.stage}阶` : `${stage?.stage ?? 0}阶`;
    this.proTF.text = `${value}星/${next}星`;
    this.proBar.progress = share;
    this.descTF.text = baseLo.starDesc;
    this.list.array = staff.stages.map((row, index): StageRow => ({ row, index, isReached: row === stage }));
    this.list.scrollTo(0);
  }
}
