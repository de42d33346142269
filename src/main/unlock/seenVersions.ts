import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';

const KEY = 'FUNCTION_TEMP_VERSION';

/** The version of each function's unlock that the player has seen, by UI id. The server keeps it. */
export type SeenVersions = Record<string, number>;

export function readSeenVersions(): SeenVersions {
  const text = ClientDataModule.ins.getValue(KEY);
  try {
    return text ? { ...JSON.parse(`${text}`) } : {};
  } catch {
    App.log.warn(`${KEY} can't be read and begins anew`);
    return {};
  }
}

/** Nothing is sent when nothing has changed. */
export function writeSeenVersions(seen: SeenVersions): void {
  const text = JSON.stringify(seen);
  if (text !== ClientDataModule.ins.getValue(KEY)) ClientDataModule.ins.setValue(KEY, text);
}
