import type { EquipRecord } from '#features/martialArts/records';
import { EquipKind } from './EquipKind';
import { MartialArtsEquipVoData } from './MartialArtsEquipVoData';

const bucketKey = (slotType: number, artType: string) => `${slotType}|${artType}`;

/** The owned pieces by their id, and by the slots that they fit. */
export class EquipStock {
  private readonly byId = new Map<number, MartialArtsEquipVoData>();
  /** The pieces by slot and type of card. Sorted again after every record, as a quality rise may change the kind. */
  private buckets: Map<string, MartialArtsEquipVoData[]> | undefined;

  /** All pieces in the order of their arrival. */
  get all(): MartialArtsEquipVoData[] {
    return [...this.byId.values()];
  }

  get(onlyId: number | undefined): MartialArtsEquipVoData | undefined {
    return onlyId === undefined ? undefined : this.byId.get(onlyId);
  }

  /** A new piece, or a later record of a known one. */
  newGetEquipVo(record: EquipRecord): void {
    const known = this.byId.get(record.id);
    if (known) known.updateVo(record);
    else this.byId.set(record.id, new MartialArtsEquipVoData(record));
    this.buckets = undefined;
  }

  /** Removes a piece, also from the slot of the card that wears it. */
  remove(onlyId: number): void {
    this.byId.get(onlyId)?.updateWearOrTaskOff();
    this.byId.delete(onlyId);
    this.buckets = undefined;
  }

  /** Worn or not: first those made for cards of this type, then those for all. */
  fitting(slotType: number, artType: string): MartialArtsEquipVoData[] {
    this.buckets ??= this.sortIntoBuckets();
    return [artType, EquipKind.COMMON].flatMap((type) => this.buckets?.get(bucketKey(slotType, type)) ?? []);
  }

  private sortIntoBuckets(): Map<string, MartialArtsEquipVoData[]> {
    const buckets = new Map<string, MartialArtsEquipVoData[]>();
    for (const piece of this.byId.values()) {
      const key = bucketKey(piece.type, piece.martialArtsType);
      const bucket = buckets.get(key);
      if (bucket) bucket.push(piece);
      else buckets.set(key, [piece]);
    }
    return buckets;
  }
}
