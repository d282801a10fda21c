import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { useGoldenHand } from '#server/features/shop/goldenHand';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  GoldHandUsed: {
    prepare(player) {
      for (let use = 0; use < 7; use++) useGoldenHand(player, 1);
    },
    open: () => WindowKit.instance.OpenWindow(EWindowType.GOLD_HAND),
    at: 2.5,
  },
};
