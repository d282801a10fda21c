import { shades } from '../theme';

// What figures wear and carry is made of, the same on all of them, as is the gold of the theme.

export const red = shades(0xf08a66, 0xc23a2b, 0x74201e);
export const wood = shades(0xd6a06a, 0x93602f, 0x57361c);
export const straw = shades(0xf3d99c, 0xc39a54, 0x7d5c2e);
export const linen = shades(0xfffef8, 0xf1ece0, 0xc2bcc0);
export const felt = shades(0x5b5866, 0x302d3a, 0x16141d);
export const leather = shades(0x8d7a74, 0x4f4040, 0x261d20);
export const jade = shades(0xd9f4e4, 0x7cbf9f, 0x3a7a62);
export const gourd = shades(0xffedaa, 0xe5a93c, 0x98581c);
export const paper = shades(0xfffef6, 0xf6edd6, 0xd0bd96);
