import type { Label } from '#engine/text/Label';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import type { BracketPlace } from '../bracket';

export const HEAD_SIZE = 80;
export const NOTE_PITCH = 26;
/** Beside a head, by the number of notes: together they keep to its middle. */
const NAME_Y = [0, 14, 26];

/** What every place of a bracket has, wherever it puts it. */
interface PlaceParts {
  emptyTF: Label;
  head: PlayerHead;
  powerImg: NXImage;
  powerTF: Label;
  nameTF: Label;
  notesTF: Label;
}

/** A player's head with the fight power on its lower edge. */
export function headPieces(x: number, y: number) {
  const foot = { x, y: y - HEAD_SIZE / 2 + 10 };
  return {
    head: view(() => PlayerHead, { x, y, scale: HEAD_SIZE / 112 }),
    powerImg: image(LookPicture.plate, { ...foot, w: HEAD_SIZE + 4, h: 28, stretch: true }),
    powerTF: label('', { ...foot, w: HEAD_SIZE, size: TypeSize.small, ...ON_PICTURE }),
  };
}

/** Name and notes at the right of a head, for `showBeside`. */
export function wordsBeside(w: number, noteColor: string) {
  const place = { x: -40, y: 0, w, anchorX: 0, align: 'left' } as const;
  return {
    nameTF: label('', place),
    notesTF: label('', { ...place, anchorY: 1, size: TypeSize.small, color: noteColor, wrap: true }),
  };
}

export function showBeside(parts: PlaceParts, place: BracketPlace, emptyText: string): void {
  const nameY = NAME_Y[place.notes?.length ?? 0] ?? 0;
  parts.nameTF.node.y = nameY;
  parts.notesTF.node.y = nameY - NOTE_PITCH / 2;
  showPlace(parts, place, emptyText);
}

/** A player who is out turns grey; the player's own name is red. `emptyText` stands in a free place. */
export function showPlace(parts: PlaceParts, place: BracketPlace, emptyText: string): void {
  const { player, power = '', notes = [], isOut, isBye } = place;
  const { emptyTF, head, powerImg, powerTF, nameTF, notesTF } = parts;
  emptyTF.visible = !player;
  emptyTF.text = isBye ? '轮空' : emptyText;
  head.visible = !!player;
  head.node.setGray(isOut);
  powerImg.visible = powerTF.visible = !!player && !!power;
  powerTF.text = power;
  const isOwn = isSameId(player?.id, PlayerModule.ins.vo.id);
  nameTF.text = player?.name ?? '';
  nameTF.fontColor = isOwn ? Look.cinnabar : isOut ? Look.fadedInk : Look.ink;
  notesTF.lineHeight = NOTE_PITCH;
  notesTF.text = player ? notes.join('\n') : '';
  if (player) head.setAvatar(player);
}
