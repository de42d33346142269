import type { Id } from '#framework/requests/Commands';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { FriendVo } from './FriendVo';
import type { FriendPage, FriendRecord } from './records';

/** Players by id, in the order in which they came. */
export class FriendList {
  private entries = new Map<string, FriendVo>();

  get size(): number {
    return this.entries.size;
  }

  get all(): FriendVo[] {
    return [...this.entries.values()];
  }

  get(id: Id): FriendVo | undefined {
    return this.entries.get(`${id}`);
  }

  add(entry: FriendVo): void {
    this.entries.set(`${entry.id}`, entry);
  }

  /** Gives the entry that has left. */
  remove(id: Id): FriendVo | undefined {
    const entry = this.get(id);
    this.entries.delete(`${id}`);
    return entry;
  }

  /** Players who stay keep their entry. */
  replace(records: readonly FriendRecord[]): void {
    this.entries = new Map(
      records.map((each) => [`${each.id}`, this.get(each.id)?.update(each) ?? FriendVo.create(each)]),
    );
  }

  /**
   * Replaces the list when all its pages have come; a refusal leaves it as it was. Without `ids`, which name
   * everybody who belongs to it, the first page that is not full is the last.
   */
  async fetch(getPage: (page: number) => Promise<FriendPage | undefined>, ids?: readonly Id[]): Promise<void> {
    const records = new Map<string, FriendRecord>();
    for (let page = 1, isLast = false; !isLast; page++) {
      const reply = await getPage(page);
      if (!reply) return;
      const before = records.size;
      for (const record of reply.data ?? []) records.set(`${record.id}`, record);
      const added = records.size - before;
      isLast = !added || (ids?.every((id) => records.has(`${id}`)) ?? added < SocialityGlobalSettingLO.PAGE_SIZE);
    }
    this.replace([...records.values()]);
  }
}
