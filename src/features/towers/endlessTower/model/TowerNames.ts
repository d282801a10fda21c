import { piece } from '#art/pieces';
import { CompBase } from '#core/CompBase';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { EEndlessTowerMainLevelType, EEndlessTowerSubLevelType } from '#enums';
import { LAYERS } from '../rules';

export interface Grade {
  readonly mainLevel: number;
  readonly subLevel: number;
  readonly star: number;
}

export interface LayerNameOptions {
  /** As plain text, without marks for colours and outlines. */
  readonly isText?: boolean;
  readonly levelColorStr?: string;
  readonly levelOutlineColorStr?: string;
  readonly starColorStr?: string;
  readonly starOutlineColorStr?: string;
  readonly starSize?: { readonly width: number; readonly height: number };
  /** A blank before the layer. */
  readonly isSpacing?: boolean;
  /** The grade's name alone. */
  readonly isShowLevel?: boolean;
  readonly isHideLayer?: boolean;
}

const NO_GRADE: Grade = {
  mainLevel: EEndlessTowerMainLevelType.NONE,
  subLevel: EEndlessTowerSubLevelType.NONE,
  star: 0,
};

function dressed(text: string, color: string, outline = ''): string {
  const colored = color ? `<color=${color}>${text}</color>` : text;
  return outline ? `<outline color=${outline} width=2>${colored}</outline>` : colored;
}

/** What the tower's grades and layers are called. */
export abstract class TowerNames extends CompBase {
  /** Layers go by their running number; otherwise by grade and stars. */
  isLayerNameShowLayer = true;

  getEndlessTowerLevelInfo(level: number): Grade {
    const row = this.dal.tploader.endlessLevelTpl.getEndlessLevelTpl(level);
    if (row) return { mainLevel: row.mainLevel(), subLevel: row.subLevel(), star: row.star() };
    console.warn('找不到无尽塔段位表', level);
    return NO_GRADE;
  }

  getEndlessTowerLevelName(mainLevel: number, subLevel: number): string {
    const part = subLevel === EEndlessTowerSubLevelType.NONE ? '' : Locale(`endlessTower.sub.level.${subLevel}`);
    return Locale(`endlessTower.main.level.${mainLevel}`) + part;
  }

  /** The number of the next layer, counted over all grades, after `layer` won ones in this grade. */
  getEndlessTowerLayerNum(level: number, layer: number): number {
    return Math.max(level - 1, 0) * LAYERS + layer + 1;
  }

  getEndlessTowerLayerName(level: number, layer: number, options: LayerNameOptions = {}): string {
    const {
      isText,
      levelColorStr = '#FFA943',
      starColorStr = '#BAFAFF',
      starSize = { width: 25, height: 24 },
    } = options;
    const asLevel = (text: string) => (isText ? text : dressed(text, levelColorStr, options.levelOutlineColorStr));
    if (this.isLayerNameShowLayer) {
      return asLevel(LocaleFormat('endlessTower.layer', this.getEndlessTowerLayerNum(level, layer)));
    }
    const { mainLevel, subLevel, star } = this.getEndlessTowerLevelInfo(level);
    const name = asLevel(this.getEndlessTowerLevelName(mainLevel, subLevel));
    if (options.isShowLevel) return name;
    const layers = options.isHideLayer ? '' : LocaleFormat('endlessTower.rank.layerNum', layer, LAYERS);
    if (isText) return LocaleFormat('endlessTower.rank.layerName', name, star, layers);
    const icon = `<img src='${piece.mark.star}' width=${starSize.width} height=${starSize.height} align=center/>`;
    const gap = layers && options.isSpacing ? ' ' : '';
    return name + icon + dressed(String(star), starColorStr, options.starOutlineColorStr) + gap + layers;
  }
}
