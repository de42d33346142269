import type { ServerState } from '../../channel/ServerListContent';

const PICTURES: Partial<Record<ServerState, string>> = {
  CLOSE_REGISTER: 'img_dl_CONGEST',
  CONGEST: 'img_dl_CONGEST',
  NORMAL: 'img_dl_CONGEST',
  MAINTENANCE: 'img_dl_MAINTENANCE',
  RECOMMEND: 'img_dl_RECOMMEND',
};

/** The picture of a server's state. A closed server has none and keeps the picture it had. */
export function statePicture(state: ServerState | undefined): string | undefined {
  return state && PICTURES[state];
}
