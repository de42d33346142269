import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { LoginModel } from '#login/servers/LoginModel';
import { SeekWaySplitGroupConfigLO } from '#tables/seekWay/SeekWaySplitGroupConfigLO';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, title } from '#ui/layout/pieces';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekWayStage, STAGE_NAMES } from '../SeekWayStage';

interface Line {
  name: string;
  text: string;
  isOwn?: boolean;
}

const SeekwayAreaLineH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 120, align: 'left', size: TypeSize.large }),
    textTF: label('', { w: 384, wrap: true, align: 'left', color: Look.fadedInk }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 88 },
);

@component('SeekwayAreaLine')
class SeekwayAreaLine extends SeekwayAreaLineH {
  show({ name, text, isOwn = false }: Line): void {
    this.nameTF.text = name;
    this.nameTF.fontColor = isOwn ? Look.cinnabar : Look.ink;
    this.textTF.text = text;
  }
}

const SeekwayAreaWinH = bind(
  CBaseWin,
  {
    titleTF: title('问道分组'),
    serversTF: label('', { wrap: true, w: 560, color: Look.fadedInk }),
    groupBox: repeat(() => SeekwayAreaLine, { gap: 8, w: 560 }),
    scheduleTF: label('本届赛程', { size: TypeSize.large }),
    stageBox: repeat(() => SeekwayAreaLine, { gap: 8, w: 560 }),
  },
  { gap: 12 },
);

/** Which servers meet, which realms make a group, and when each stage begins. */
@component('SeekwayAreaWin')
export class SeekwayAreaWin extends SeekwayAreaWinH {
  override regView(): void {
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.UPDATE_STAGE, this.onShow);
  }

  override onShow(): void {
    const { times, group, stage, stageTimes } = SeekWayModule.ins;
    const servers = (times?.serverIds ?? []).flatMap((id) => LoginModel.ins.getServerVoById(id)?.name ?? []);
    this.serversTF.text = `参与区服：${servers.join('、')}`;
    const groups = SeekWaySplitGroupConfigLO.getAll().map(({ id, name }) => ({
      name,
      text: realmsOf(id, times?.boundary2Group).join('、'),
      isOwn: id === group,
    }));
    this.groupBox.show(groups, (line, shown) => line.show(shown));
    const stages = Object.values(SeekWayStage).flatMap((each, index) => {
      const from = stageTimes[index];
      return from
        ? { name: STAGE_NAMES[each], text: DateUtil.timestamp2Chinese(from, true), isOwn: each === stage }
        : [];
    });
    this.stageBox.show(stages, (line, shown) => line.show(shown));
    fitView(this.node);
  }
}

function realmsOf(group: number, groupOf: Record<number, number> | null | undefined): string[] {
  return BoundaryConfigLO.getAll()
    .filter(({ id }) => groupOf?.[id] === group)
    .map(({ name }) => name);
}
