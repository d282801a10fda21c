import { line } from '../maps/pen';
import { oval } from '../shapes';
import { color } from '../theme';
import { dress, INK, sheet, solid } from './Dress';

/** A step that leans with its mountain, and the beam that holds it. */
export const leaningStep = dress('leaningStep', {
  tint: 0xe0dce8,
  dusk: 0x4c4468,
  shape: () =>
    solid('M190 114L192 44H198L199 114z', 0xc88850) +
    sheet('M18 4H197L183 110H4z', 0x544c64, 2.4) +
    line('M22 8H190', 0xffffff, 2, 0.9) +
    line('M186 18L190 30L185 38M9 92L14 84', 0x8c84a0, 1.8),
});

/** A leaf from before there were gardeners. */
export const fernLeaf = dress('fernLeaf', {
  tint: 0xf2e4cc,
  dusk: 0x2c5c3c,
  shape: () =>
    sheet('M3 3H160C184 3 197 18 197 42V113H40C16 113 3 98 3 74z', 0x3f6c38, 3) +
    line('M8 8H160C180 8 192 22 192 42V108', 0x84b060, 2) +
    line('M190 108C176 106 174 92 184 90C192 90 192 100 185 99', 0x3f6c38, 2.6) +
    line('M8 12C12 18 14 26 12 34', 0x3f6c38, 2.6),
});

/** A plank that has lain at the bottom of the sea. */
export const wreckPlank = dress('wreckPlank', {
  tint: 0xd4dce0,
  dusk: 0x1c505c,
  shape: () =>
    sheet('M5 5H193L187 20L198 32L192 44V72L198 86L187 97L195 111H7L13 97L2 85L8 72V44L2 32L13 20z', 0x3c5058, 2.4) +
    line('M20 106H180', 0x8ca4a8, 1.6, 0.7) +
    solid(oval(14, 58, 3), 0x7c5c44, 1.2) +
    solid('M184 84L187 91L195 92L189 97L191 105L184 101L177 105L179 97L173 92L181 91z', 0xf08c60, 1.6) +
    line('M184 93V94', color.paper, 2) +
    line('M8 104C12 98 6 94 10 88', INK, 1.4, 0.4),
});
