import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import type { PetDungeonInfo } from './records';
import { newDungeonInfo } from './run/newRun';

/** The server's data of the dungeon. They stand apart from its model, so that the spirit pets can read them. */
@SingletonM
export class DungeonData {
  declare static readonly ins: DungeonData;

  info: PetDungeonInfo = newDungeonInfo();

  /** Whether this pet goes along. */
  hasPet({ id }: { id: Id }): boolean {
    return `${this.info.petId}` === `${id}`;
  }
}
