import { App } from '#framework/App';
import { ClientDataModule } from './ClientDataModule';

/** What the server keeps for the client under a key as JSON. A damaged text counts as none, and the log names its key. */
export function storedJson(key: string): unknown {
  const text = ClientDataModule.ins.getValue(key);
  if (typeof text !== 'string' || text === '') return undefined;
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    App.log.warn(`Client data: ${key} can't be read and begins anew`);
    return undefined;
  }
}
