import { component } from '#engine/scene/ClassRegistry';
import { type FightRecordData, FightRecordItem, type FightSide } from '#features/fightRecords/FightRecordItem';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label, list } from '#ui/layout/pieces';
import { bodyguardName } from '../convoyTexts';
import { GuardNetCmd } from '../GuardNetCmd';
import type { GuardBattleRecord, GuardGoodsEventRecord, GuildMember } from '../records';

const GuardEscortPersonLogViewH = bind(CBaseView, {
  list: list(() => FightRecordItem, { empty: '尚未与人交手' }),
});

/** The player's own attacks and defences. */
@component('GuardEscortPersonLogView')
export class GuardEscortPersonLogView extends GuardEscortPersonLogViewH {
  override regView(): void {
    followReconnection(this, this.onUpdate);
  }

  onUpdate(): void {
    this.list.array = [];
    GuardNetCmd.ins.viewSelfRecord((records) => {
      this.list.array = records.map(fightOf);
      this.list.scrollTo(0);
    });
  }
}

const GuardEscortCartLogItemH = bind(PlayerRow, {
  stateTF: label('', { x: 184, y: 0, w: 144, size: TypeSize.large }),
});

@component('GuardEscortCartLogItem')
export class GuardEscortCartLogItem extends GuardEscortCartLogItemH {
  setData({ attackerInfo, attackWin }: GuardGoodsEventRecord): void {
    const { id, name } = attackerInfo;
    this.showPlayer({ ...attackerInfo, name: `${PlayerModule.ins.serverName(id)}${name}` });
    this.stateTF.text = attackWin ? '防守失败' : '防守成功';
    this.stateTF.fontColor = attackWin ? '#cd5d5d' : '#2d9b3a';
  }
}

const GuardEscortCartLogViewH = bind(CBaseView, {
  list: list(() => GuardEscortCartLogItem, { empty: '镖车一路平安' }),
});

/** Attacks on the guild's carts. */
@component('GuardEscortCartLogView')
export class GuardEscortCartLogView extends GuardEscortCartLogViewH {
  override regView(): void {
    followReconnection(this, this.onUpdate);
  }

  onUpdate(): void {
    this.list.array = [];
    GuardNetCmd.ins.viewGoodsRecord((records) => {
      this.list.array = [...records];
      this.list.scrollTo(0);
    });
  }
}

/** What has happened on the road. */
@component('GuardRecordWin')
export class GuardRecordWin extends tabbedWindow(1040) {
  private readonly tabs = [
    new TabData(UiId.GUARD_PERSON_RECORD, GuardEscortPersonLogView),
    new TabData(UiId.GUARD_RECORD, GuardEscortCartLogView),
  ];

  override onShow(): void {
    this.comView.setData(this.tabs);
  }
}

function fightOf({ attacker, defender, win, guardBodyId }: GuardBattleRecord): FightRecordData {
  const isAttack = isSameId(attacker.id, PlayerModule.ins.id);
  const guard = GuardBodyguardConfigLO.get(guardBodyId ?? 0);
  const cost = GuardConfigValueLO.CHALLENGE_COST?.item1st;
  const price = isAttack && !win && cost ? ` ${cost.parser?.getName() ?? ''}-${cost.amount}` : '';
  const hired = guard && {
    player: { ...defender, name: bodyguardName(guard.quality) },
    portrait: RoleSkinLO.get(guard.modleId)?.squareIcon,
  };
  return {
    heading: `${isAttack ? '进攻' : '防守'}${price}`,
    sides: [sideOf(attacker), { ...sideOf(defender), ...hired }],
    isAttackerWin: win,
    reports: [],
  };
}

function sideOf(player: GuildMember): FightSide {
  return {
    player: { ...player, name: player.name || '神秘玩家' },
    note: `战力 ${StringUtil.num2Wan(player.score ?? 0)}`,
  };
}
