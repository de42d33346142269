import { SocialityModule } from '#features/friends/SocialityModule';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import type { Id } from '#framework/requests/Commands';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ChatConfigValueLO } from '#tables/chat/ChatConfigValueLO';
import { ChatMgr } from '../ChatMgr';
import { ChatModule } from '../ChatModule';
import { ChatMsg } from '../ChatMsg';
import { type ChatEntry, ChatType } from '../records';
import type { BarrageView } from './BarrageView';

declare module '#framework/core/Listener' {
  interface EventData {
    BARRAGE_UPDATE_CHATMSG: ChatEntry;
  }
}

export enum BarrageSettingType {
  ALL_VISIBLE,
  FRIEND_ONLY,
  ALL_INVISIBLE,
}

/** Chooses the lines that may fly across a battle. What the player sets here lasts for this run only. */
@SingletonM
export class BarrageMgr extends Listener {
  declare static readonly ins: BarrageMgr;
  static readonly BARRAGE_UPDATE_CHATMSG = 'BARRAGE_UPDATE_CHATMSG';

  settingType = BarrageSettingType.ALL_VISIBLE;
  /** The views that are showing. */
  readonly barrages = new Set<BarrageView>();
  private readonly blockPlayers = new Set<string>();

  override regView(): void {
    this.regViewFun(ChatModule.ins, ChatMsg.CHAT_UPDATE_CHATMSG, this.onChat);
  }

  get isOpen(): boolean {
    return !SdkFacade.checkFlag(ChannelFlag.SH_ON) && ConditionMgr.checkCondition(ChatConfigValueLO.OPEN_BARRAGE);
  }

  setSettingType(type: BarrageSettingType): void {
    this.settingType = type;
  }

  isBlock(playerId: Id): boolean {
    return this.blockPlayers.has(`${playerId}`);
  }

  blockPlayer(playerId: Id): void {
    this.blockPlayers.add(`${playerId}`);
  }

  unblockPlayer(playerId: Id): void {
    this.blockPlayers.delete(`${playerId}`);
  }

  /** Hides the bullets, which fly on unseen. */
  hideBarrage(): void {
    for (const barrage of this.barrages) barrage.alpha = 0;
  }

  showBarrage(): void {
    for (const barrage of this.barrages) barrage.alpha = 1;
  }

  /** Of the lines of one frame only the first may fly. */
  private onChat(_type: string, [entry]: ChatEntry[] = []): void {
    if (entry && this.isOpen && this.mayFly(entry)) this.updateModel(BarrageMgr.BARRAGE_UPDATE_CHATMSG, entry);
  }

  private mayFly({ source, content }: ChatEntry): boolean {
    if (source.type !== ChatType.NORMAL || ChatMgr.ins.isFace(content)) return false;
    if (this.settingType === BarrageSettingType.FRIEND_ONLY) return SocialityModule.ins.isFriend(source.id ?? 0);
    return this.settingType === BarrageSettingType.ALL_VISIBLE;
  }
}
