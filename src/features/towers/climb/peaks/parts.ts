import { all, cord, form, line, type Part } from '#art/ink/marks';
import { shades } from '#art/theme';

// What grows and drifts on several mountains.

const needles = shades(0x6fae8a, 0x2f6a58, 0x1c4038);
const white = shades(0xffffff, 0xeef0ee, 0xc9d3dc);

/** Its foot stands on (0, 0). */
export const pine: Part = all(
  cord('#7d5236', 'M0 0C3-10-4-18 6-30', 3.4),
  form(needles, 'M-22-14C-18-24-6-26 2-20C8-18 8-12 2-11H-18C-22-11-23-12-22-14z', { shade: 0, ink: 2.2 }),
  form(needles, 'M-6-30C-4-42 16-44 24-34C30-30 28-25 22-25H0C-5-25-7-27-6-30z', { shade: 0, ink: 2.2 }),
);

/** It hides where a mountain ends. */
export const cloudlet: Part = all(
  form(white, 'M-40 10C-50 8-48-6-36-6C-34-20-14-24-6-13C2-24 22-20 23-7C36-10 46 2 38 10z', {
    shade: 0,
    ink: 1.8,
    line: '#8fa0b0',
  }),
  line('#9fb0bd', 'M-22 2C-22-8-8-8-9 1C-10 5-16 4-15 0', 1.6),
);
