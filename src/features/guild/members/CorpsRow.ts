import { viewGuild } from '#features/ranking/ranked';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { joinConditionOf, memberCap } from '../guildRules';
import type { CorpsSummary } from '../records';

const FACT = { x: -160, align: 'left', size: TypeSize.small } as const;

const CorpsRowH = bind(
  CBaseView,
  {
    flagView: view(() => CorpsFlagBaseCell, { x: -220, y: 0, scale: 0.9 }),
    nameTF: label('', { ...FACT, y: 40, w: 240, size: TypeSize.large }),
    lvTF: label('', { ...FACT, y: 0, w: 120 }),
    numTF: label('', { ...FACT, x: -32, y: 0, w: 120 }),
    conTF: label('', { ...FACT, y: -36, w: 240, color: Look.fadedInk }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** A guild in a list. A tap on its flag tells more. */
export class CorpsRow extends CorpsRowH {
  declare dataSource: CorpsSummary;

  override onShow(): void {
    this.addClick(this.flagView, () => viewGuild(this.dataSource.id), true);
  }

  setData(corps: CorpsSummary): void {
    const cap = memberCap(corps.level);
    this.flagView.setData(corps);
    this.nameTF.text = corps.name;
    this.lvTF.text = `等级：${corps.level}`;
    this.numTF.text = `${corps.memberCount}/${cap}人`;
    this.numTF.fontColor = corps.memberCount < cap ? Look.jade : Look.cinnabar;
    this.conTF.text = `入帮：${joinConditionOf(corps).desc}`;
  }
}
