import type { Label } from '#engine/text/Label';

/** The level by which a card grows, in yellow when the best cards share it with this one. */
export function drawLevel(levelTF: Label, level: number | undefined, isTogetherLevel = false): void {
  levelTF.text = level ? `${level}级` : '';
  levelTF.fontColor = isTogetherLevel ? '#EEEE07' : '#FEFAF3';
}
