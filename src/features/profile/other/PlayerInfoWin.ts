import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { IconConfig } from '#model/player/IconConfig';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { PlayerCultivateType } from './PlayerCultivateHelper';
import { PlayerInfoWinH } from './PlayerInfoWin.h';

declare module '#model/openView' {
  interface Views {
    PlayerInfoWin: typeof PlayerInfoWin;
  }
}

const SLOTS_OF_TAB = ['mainSlotInfos', 'assistSlotInfos'] as const;
const NO_GUILD_FLAG = { backgroundId: 7, colorId: 18, icon: 1 };

/** Another player, to be looked at. */
@component('PlayerInfoWin')
export class PlayerInfoWin extends PlayerInfoWinH {
  private playerId: Id | undefined;
  private info: OtherPlayerInfo | undefined;

  /** Robots have negative ids and nothing to show: callers say so instead of opening this. */
  static override openUI(playerId: Id | null | undefined, layer: LayerTypeValue = LayerType.UI): void {
    if (playerId) PlayerInfoWin.openOn(layer, playerId);
  }

  override onInit(): void {
    this.martBtnList.selectHandler = () => this.showArts();
    this.cultivateList.renderHandler = (item) => this.info && item.setData(this.info);
  }

  override regView(): void {
    followReconnection(this, () => this.info || this.ask());
  }

  override onRefresh(playerId: Id): void {
    this.playerId = playerId;
    this.show(undefined);
    void this.ask();
  }

  override onHide(): void {
    this.playerId = this.info = undefined;
  }

  private async ask(): Promise<void> {
    const { playerId } = this;
    if (!playerId) return;
    const info = await PlayerModule.ins.viewOther(playerId);
    if (this.isValid && this.playerId === playerId) this.show(info);
  }

  private show(info: OtherPlayerInfo | undefined): void {
    this.info = info;
    this.infoBox.visible = !!info;
    this.martBtnList.selectIndex = 0;
    this.showArts();
    this.cultivateList.array = info && Object.values(PlayerCultivateType);
    if (info) this.showPlayer(info);
  }

  private showPlayer({ playerBaseVo: player, blockId, shortId, corpsInfo }: OtherPlayerInfo): void {
    this.uiRole.showRole(player.roleId);
    this.roleNameTF.text = player.name;
    this.avatarImg.skin = IconConfig.get(player.icon)?.URL ?? '';
    this.playerLevelTF.text = `${player.level}级`;
    this.roleTitleImg.skin = TitleConfigLO.get(player.title ?? 0)?.url ?? '';
    this.fightTF.text = StringUtil.num2Wan(player.score ?? 0);
    this.experTF.text = `历练：${HangBlocksSettingLO.get(blockId)?.lvName ?? '无'}`;
    this.serverTF.text = `区服：${PlayerModule.ins.serverName(player.id)}`;
    this.idTF.text = `编号：${shortId}`;
    this.flagCell.setData(corpsInfo ?? NO_GUILD_FLAG);
    this.flagCell.bgImg.gray = this.flagCell.iconImg.gray = !corpsInfo;
    this.copiesNameTF.text = corpsInfo?.name ?? '暂无帮派';
  }

  private showArts(): void {
    const slots = this.info?.deployInfo?.[SLOTS_OF_TAB[this.martBtnList.selectIndex] ?? SLOTS_OF_TAB[0]];
    this.martList.array = Object.values(slots ?? {}).filter((art) => !!art);
    this.martList.scrollTo(0);
    this.emptyTF.visible = !!this.info && this.martList.array.length === 0;
  }
}
