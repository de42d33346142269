import { BattleSeries } from '#battle/view/room/BattleSeries';
import { component } from '#engine/scene/ClassRegistry';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { type Avatar, PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, button, column, image, label, view } from '#ui/layout/pieces';

export interface FightSide {
  /** Absent when the server doesn't tell who it was. */
  player?: (Avatar & { readonly name: string }) | null | undefined;
  /** In place of the player's head, for those who are no players. */
  portrait?: string | undefined;
  /** Stands alone in place of a player when there was none: "轮空". */
  nobody?: string;
  /** "积分+15" */
  note?: string;
  /** Fight power, where the mode tells it. */
  fight?: number | undefined;
}

export interface FightRecordData {
  /** The attacker first. */
  sides: readonly [FightSide, FightSide];
  isAttackerWin: boolean;
  /** "第3场", a date. */
  heading?: string;
  /** In its place: how long ago it was, in server milliseconds. */
  time?: number;
  /** Below the heading: what the fight has brought a player who guessed its winner. */
  outcome?: { text: string; isGood: boolean };
  /** Addresses of the reports: one, or those of a match's bouts. Without any there is no button. */
  reports: readonly (string | null | undefined)[];
  /** A second button: "复仇". */
  extra?: { text: string; onTap(): void } | undefined;
}

const NAME_LENGTH = 6;

const FightSideViewH = bind(
  CBaseView,
  {
    sideBox: column(
      { x: 0, y: 0, w: 168, h: 176, gap: 0, justify: 'center', live: true },
      {
        head: view(() => PlayerHead, { scale: 0.78 }),
        nameTF: label('', { w: 168 }),
        noteTF: label('', { w: 168, size: TypeSize.small }),
        fightTF: label('', { w: 168, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    resultImg: image('', { x: 52, y: 56, w: 52, h: 52 }),
  },
  { w: 168, h: 176 },
);

@component('FightSideView')
class FightSideView extends FightSideViewH {
  show({ player, portrait, nobody, note = '', fight }: FightSide, isWinner: boolean): void {
    const isOwn = isSameId(player?.id, PlayerModule.ins.vo.id);
    this.head.visible = this.resultImg.visible = !!player || !nobody;
    if (portrait) this.head.setImage(portrait);
    else this.head.setAvatar(player);
    this.resultImg.skin = isWinner ? 'seal_胜' : 'badge_负';
    this.nameTF.text = player ? StringUtil.goBeyondToPoint(NAME_LENGTH, player.name) : (nobody ?? '神秘人');
    this.nameTF.fontColor = isOwn ? Look.cinnabar : Look.ink;
    this.noteTF.text = note;
    this.noteTF.fontColor = isWinner ? Look.jade : Look.fadedInk;
    this.fightTF.node.visible = fight !== undefined;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight ?? 0)}`;
  }
}

const BUTTON = { w: 152, h: 64, size: TypeSize.normal };

const FightRecordItemH = bind(
  CBaseView,
  {
    attackerSide: view(() => FightSideView),
    middleBox: column(
      { grow: true, fill: true, justify: 'center', gap: 8, live: true },
      {
        headingTF: age({ size: TypeSize.small, color: Look.fadedInk }),
        outcomeTF: label('', { size: TypeSize.small }),
        extraBtn: button('复仇', BUTTON),
        replayBtn: button('回放', BUTTON),
      },
    ),
    defenderSide: view(() => FightSideView),
  },
  { flow: 'row', frame: 'card', w: 560, h: 208 },
);

/** A fight that is over: both sides, who won, and a way to watch it again. */
@component('FightRecordItem')
export class FightRecordItem extends FightRecordItemH {
  declare dataSource: FightRecordData;
  private readonly replay = new BattleSeries();

  override onShow(): void {
    this.addClick(this.replayBtn, () => this.replay.replayAll(this.dataSource.reports));
    this.addClick(this.extraBtn, () => this.dataSource.extra?.onTap());
  }

  setData({ sides, isAttackerWin, heading, time, outcome, reports, extra }: FightRecordData): void {
    this.attackerSide.show(sides[0], isAttackerWin);
    this.defenderSide.show(sides[1], !isAttackerWin);
    this.headingTF.set(time, heading);
    this.outcomeTF.node.visible = !!outcome;
    this.outcomeTF.text = outcome?.text ?? '';
    this.outcomeTF.fontColor = outcome?.isGood ? Look.jade : Look.cinnabar;
    this.replayBtn.visible = reports.length > 0;
    this.extraBtn.visible = !!extra;
    this.extraBtn.text = extra?.text ?? '';
  }
}
