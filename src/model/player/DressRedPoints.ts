import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ClientDataModule } from '../clientData/ClientDataModule';
import { storedJson } from '../clientData/storedJson';
import { RewardType } from '../reward/RewardType';

const KEY = '__DRESS_RED_POINT_DATA';
const AVATAR_TYPES = [RewardType.ICON, RewardType.ICON_OUTLINE, RewardType.CHAT_BUBBLE];

/** The dress items that the player has not looked at yet, by reward type. The server keeps the list. */
export class DressRedPoints {
  private unseen: Record<string, number[]> | undefined;

  add(type: string, id: number): void {
    const unseen = this.load();
    unseen[type] ??= [];
    unseen[type].push(id);
    this.save(unseen);
  }

  clear(type: string): void {
    const { unseen } = this;
    if (!unseen?.[type]?.length) return;
    unseen[type] = [];
    this.save(unseen);
  }

  has(type: string): boolean {
    return (this.load()[type]?.length ?? 0) > 0;
  }

  /** Drops the copy after a login, so that the server's list is read again. */
  forget(): void {
    this.unseen = undefined;
  }

  private load(): Record<string, number[]> {
    this.unseen ??= listsIn(storedJson(KEY));
    return this.unseen;
  }

  private save(unseen: Record<string, number[]>): void {
    ClientDataModule.ins.setValue(KEY, JSON.stringify(unseen));
    this.refresh();
  }

  /** Lights the red points of the items that were not looked at. */
  refresh(): void {
    RedPointMgr.ins.updateRedPoint(
      'ROLE_AVATAR',
      AVATAR_TYPES.some((type) => this.has(type.name)),
    );
    RedPointMgr.ins.updateRedPoint('ROLE_TITLE', this.has(RewardType.TITLE.name));
  }
}

function listsIn(stored: unknown): Record<string, number[]> {
  return Object.fromEntries(Object.entries(stored ?? {}).filter(([, ids]) => Array.isArray(ids)));
}
