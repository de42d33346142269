import type { Id } from '#framework/Commands';
import { lateModel } from '#model/lateModel';

/** The pet that went into the companion dungeon can't be used up. */
export function isInDungeon(pet: { id: Id }): boolean {
  return `${lateModel('PetDungeonModule')?.petId}` === `${pet.id}`;
}
