import { component } from '#engine/scene/ClassRegistry';
import { AttrImgKind, AttributeMgr } from '#model/attribute/AttributeMgr';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { RewardModel } from '#model/reward/RewardModel';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import type { Pieces } from '#ui/layout/Piece';
import { backed, image, label, repeat, richText, row } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { LogLine, LogValue } from '../run/eventTexts';

export const LOG_WIDTH = 624;

const PetDungeonValueItemH = bind(
  CBaseView,
  { iconImg: image('', { w: 32, h: 32 }), valueTF: label('', { size: TypeSize.small, color: Look.jade }) },
  { flow: 'row', gap: 4, h: 36 },
);

/** What an event has given. A reward tells more when it is tapped. */
@component('PetDungeonValueItem')
export class PetDungeonValueItem extends PetDungeonValueItemH {
  declare dataSource: LogValue;

  setData(gain: LogValue): void {
    this.setTap(undefined);
    if (gain.type === 'EXP') this.show(PetDungeonValueConfigLO.EXP_ICON, `经验+${gain.value}`);
    else if (gain.type === 'TREATMENT') {
      this.show(AttributeMgr.getProImg('HP', AttrImgKind.PET_DUNGEON_UNIT), `血量+${UIUtil.num2Per(gain.value)}`);
    } else {
      const parser = RewardModel.ins.getClientParser(gain.value);
      this.show(parser?.getShowImg(40, 40), `${parser?.getName() ?? ''}+${gain.value.amount}`);
      this.setTap(() => parser?.clickHandler(this.node));
    }
  }

  private show(icon = '', text = ''): void {
    this.iconImg.skin = icon;
    this.valueTF.text = text;
    fitView(this.node);
  }
}

const chip = <Content extends Pieces>(content: Content) => backed(row({ pad: [2, 12, 2, 12] }, content), 'ui_plate');

const PetDungeonRecordItemH = bind(
  CBaseView,
  {
    dayTF: chip({ dayLabel: label('', { size: TypeSize.small, color: Look.gold }) }),
    textBox: row(
      { gap: 8, align: 'start' },
      {
        fortuneBox: chip({ fortuneTF: label('', { size: TypeSize.small }) }),
        descHtml: richText('', { w: LOG_WIDTH - 88 }),
      },
    ),
    panel: repeat(() => PetDungeonValueItem, { flow: 'row', gap: 20, h: 36 }),
  },
  { w: LOG_WIDTH, gap: 4, align: 'start' },
);

/** A line of the run's log: the day that begins, what happens, and what it has given. */
@component('PetDungeonRecordItem')
export class PetDungeonRecordItem extends PetDungeonRecordItemH {
  declare dataSource: LogLine;

  setData({ days, content, eventId, valueList = [] }: LogLine): void {
    const row = PetDungeonEventConfigLO.get(eventId ?? 0);
    this.dayTF.visible = days !== undefined;
    this.dayLabel.text = `第${days}天`;
    this.fortuneBox.visible = !!row?.fortuneDesc;
    this.fortuneTF.text = row?.fortuneDesc ?? '';
    this.fortuneTF.fontColor = QualityTextUtil.getQuailtyColor(row?.qaulity ?? 0);
    this.descHtml.text = content;
    this.panel.visible = valueList.length > 0;
    this.panel.show(valueList, (item, gain) => item.setData(gain));
    fitView(this.node);
  }

  /** The height that the line needs. It overwrites this row: ask one that is not shown. */
  measure(line: LogLine): number {
    this.setData(line);
    return this.h;
  }
}
