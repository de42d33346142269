import { Int, Lang, Text, table } from '../core/table';

/** Faces. In a text one is "$" and its id, which has two digits. */
export const ChatFaceConfigLO = table('ChatFaceConfigLO', {
  id: Int,
  name: Lang,
  faceImg: Text,
});
