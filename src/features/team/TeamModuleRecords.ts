import type { Id } from '#framework/requests/Commands';

/** What was asked or answered. */
export enum TeamRecordType {
  /** Teams to which the player has applied. */
  APPLY = 'APPLY',
  /** Players whom the player has invited. */
  INVITE = 'INVITE',
  /** Applicants, and teams that have invited the player. */
  REFUSE = 'REFUSE',
  ACCEPT = 'ACCEPT',
}

type Change = 'add' | 'remove' | 'clear';

/** Remembers applications, invitations and their answers by the ids of teams and players. */
export class TeamModuleRecords {
  private readonly ids = new Set<string>();

  constructor(private readonly onChange: (change: Change) => void) {}

  has(type: TeamRecordType, id: Id): boolean {
    return this.ids.has(`${type}:${id}`);
  }

  add(type: TeamRecordType, ...ids: Id[]): void {
    for (const id of ids) this.ids.add(`${type}:${id}`);
    this.onChange('add');
  }

  remove(type: TeamRecordType, id: Id): void {
    if (this.ids.delete(`${type}:${id}`)) this.onChange('remove');
  }

  /** Forgets the records of a type, or all of them. */
  clear(type?: TeamRecordType): void {
    for (const key of this.ids) if (!type || key.startsWith(`${type}:`)) this.ids.delete(key);
    this.onChange('clear');
  }
}
