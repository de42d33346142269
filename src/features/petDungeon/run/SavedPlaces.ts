import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';
import type { PetDungeonModule } from '../PetDungeonModule';

/** Where the camera, the layers of the map and the markers of the run's events stand. */
export interface Places {
  cameraX?: number;
  /** The place of each layer, by its name. */
  map: Record<string, number>;
  /** The place of each marker, by its event's `eventUiIndex()`. */
  eventUiMap: Record<string, { x: number; y: number }>;
}

/** Lets a run go on where it was left. Every season has its own entry in the player's client data. */
export class SavedPlaces {
  constructor(private readonly model: PetDungeonModule) {}

  private get key(): string {
    return `PetDungeon${this.model.info.seasonTime}`;
  }

  /** A new run begins on a clean map. */
  getSavedCameraXAndEventUiPosition(): Places {
    if (this.model.info.curHp <= 0) this.clear();
    const { cameraX, map = {}, eventUiMap = {} } = (storedJson(this.key) ?? {}) as Partial<Places>;
    return { ...(cameraX !== undefined && { cameraX }), map, eventUiMap };
  }

  /** Moves everything back towards 0, so that the numbers stay small however far the pet has walked. */
  getNewCameraXAndEventUiPosition(): Places {
    const places = this.getSavedCameraXAndEventUiPosition();
    const positions = [places.cameraX, ...Object.values(places.map)].filter((x) => x !== undefined);
    const shift = positions.length > 0 ? Math.min(...positions) : 0;
    if (shift === 0) return places;
    const moved: Places = {
      map: mapValues(places.map, (x) => x - shift),
      eventUiMap: mapValues(places.eventUiMap, ({ x, y }) => ({ x: x - shift, y })),
    };
    if (places.cameraX !== undefined) moved.cameraX = places.cameraX - shift;
    this.saveCameraXAndEventUiPosition(moved);
    return moved;
  }

  /** Sends nothing while nothing has moved. */
  saveCameraXAndEventUiPosition(places: Places): void {
    ClientDataModule.ins.setValue(this.key, JSON.stringify(places));
  }

  clear(): void {
    if (ClientDataModule.ins.getValue(this.key)) ClientDataModule.ins.setValue(this.key, null);
  }
}

function mapValues<Value>(values: Record<string, Value>, change: (value: Value) => Value): Record<string, Value> {
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, change(value)]));
}
