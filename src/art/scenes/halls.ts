import { path } from '../svg';

/** The stages of a building: a roof with raised eaves over a row of columns. `width` is that of the eaves. */
function storey(width: number, wall: number, roof: string): string {
  const half = width / 2;
  const room = half * 0.66;
  const columns = [-1, -0.4, 0.4, 1].map(share => `M${room * share} 0V${-wall}`).join('');
  return (
    path(`M${-room} 0V${-wall}H${room}V0z`, 'fill="#efe2c6"') +
    path(`M${-room} ${-wall}h${room * 2}v${wall * 0.28}h${-room * 2}z`, 'fill="#3c2a20" fill-opacity=".55"') +
    path(`M${-room * 0.3} 0v${-wall * 0.62}h${room * 0.6}V0z`, 'fill="#4a3024"') +
    path(columns, 'stroke="#9c3526" stroke-width="3.4"') +
    path(
      `M${-half} ${-wall - 3}C${-half * 0.8} ${-wall - 6} ${-half * 0.5} ${-wall - 12} ${-half * 0.34} ${-wall - 30}H${half * 0.34}` +
        `C${half * 0.5} ${-wall - 12} ${half * 0.8} ${-wall - 6} ${half} ${-wall - 3}L${half * 0.94} ${-wall + 4}C${half * 0.5} ${-wall - 1} ${-half * 0.5} ${-wall - 1} ${-half * 0.94} ${-wall + 4}z`,
      `fill="${roof}" stroke="#1f1c1b" stroke-width="1.2"`,
    ) +
    path(
      [-0.22, -0.1, 0.1, 0.22]
        .map(share => `M${half * share} ${-wall - 29}L${half * share * 2.6} ${-wall - 3}`)
        .join(''),
      'stroke="#fff" stroke-opacity=".18" stroke-width="1.4"',
    ) +
    path(`M${-half * 0.38} ${-wall - 30}h${half * 0.76}`, 'stroke="#e2b458" stroke-width="3" stroke-linecap="round"')
  );
}

export interface Hall {
  readonly storeys: number;
  readonly width: number;
  readonly roof?: string;
}

/** A hall or pagoda that stands on its terrace at (0, 0). */
export function hall({ storeys, width, roof = '#3f5f63' }: Hall): string {
  let drawing = '';
  let y = -8;
  for (let index = storeys - 1, level = 0; index >= 0; index--, level++) {
    const share = 1 - level * 0.17;
    drawing += `<g transform="translate(0 ${y})">${storey(width * share, 30, roof)}</g>`;
    y -= 54;
  }
  return (
    path(`M${-width * 0.44} 0l6-8h${width * 0.88 - 12}l6 8z`, 'fill="#b9ab92" stroke="#1f1c1b"') +
    drawing +
    path(`M0 ${y - 7}v-12`, 'stroke="#e2b458" stroke-width="4" stroke-linecap="round"')
  );
}
