import { App } from '#framework/App';
import { ClientDataModule } from './ClientDataModule';

/** The JSON that the client has stored on the server under a key. A damaged text is logged and counts as none. */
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
