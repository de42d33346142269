import { Look, TypeSize } from '#ui/layout/look';
import type { NodesOf, Pieces } from '#ui/layout/Piece';
import { column, image, label, row, title } from '#ui/layout/pieces';
import type { EquipKind } from '../model/EquipKind';

const nameBox = () =>
  column(
    { grow: true, align: 'start', gap: 8 },
    {
      nameRow: row(
        { gap: 4 },
        {
          name1TF: title('', { color: Look.ink, size: 44 }),
          name2TF: title('', { color: Look.ink, size: TypeSize.title }),
        },
      ),
      typeTF: label(),
    },
  );
const qualityImg = (w: number) => image('', { x: 0, y: 0, w, h: 142, alpha: 0.4, stretch: true });

/** The head of a window about a piece: what shows it, and its name, on the colour of its quality. */
export const pieceHead = <Cell extends Pieces>(w: number, cell: Cell) =>
  row({ gap: 24, w, pad: [16, 24, 16, 24] }, { qualityImg: qualityImg(w), ...cell, nameBox: nameBox() });

type PieceHead = NodesOf<{ qualityImg: ReturnType<typeof qualityImg>; nameBox: ReturnType<typeof nameBox> }>;

export function drawPieceHead(head: PieceHead, { name, quailtyLo, typeLo }: EquipKind): void {
  head.qualityImg.skin = quailtyLo?.detailIcon ?? '';
  head.name1TF.text = name.slice(0, 1);
  head.name2TF.text = name.slice(1);
  head.typeTF.text = `类型：${typeLo?.name ?? ''}`;
}
