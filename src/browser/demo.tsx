import {
  Box,
  Component,
  type Drawing,
  engine,
  Label,
  Mask,
  ProgressBar,
  prefab,
  RichText,
  Shapes,
  Sprite,
} from '#engine';

const svg = (width: number, height: number, content: string): Drawing => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
});

const PANEL = svg(
  60,
  60,
  `<rect x="2" y="2" width="56" height="56" rx="14" fill="#f3ead6" stroke="#b58a3c" stroke-width="4"/>
   <path d="M10 20 V10 H20 M40 10 H50 V20 M50 40 V50 H40 M20 50 H10 V40" fill="none" stroke="#7a2f22" stroke-width="2"/>`,
);
const SEAL = svg(
  96,
  96,
  `<circle cx="48" cy="48" r="44" fill="#2f6f5f" stroke="#d8b568" stroke-width="6"/>
   <path d="M48 12 L60 44 L88 48 L60 54 L48 84 L38 54 L8 48 L38 44 Z" fill="#f3ead6"/><rect x="44" y="8" width="8" height="16" fill="#b33a2b"/>`,
);
const CLOUD = svg(40, 20, '<path d="M0 15 q10 -15 20 0 t20 0" fill="none" stroke="#8a7a5c" stroke-width="2"/>');

class Demo extends Component {
  seal!: Sprite;
  bar!: ProgressBar;
  time!: Label;
  private _seconds = 0;

  protected override update(dt: number) {
    this._seconds += dt;
    this.bar.progress = (this._seconds / 4) % 1;
    this.seal.node.angle = this._seconds * 40;
    this.time.text = this._seconds.toFixed(1);
  }
}

const border = { left: 20, right: 20, top: 20, bottom: 20 };

export function demo(): void {
  const panel = engine.assets.drawing('demo/panel', { ...PANEL, border });
  const seal = engine.assets.drawing('demo/seal', SEAL);
  const cloud = engine.assets.drawing('demo/cloud', CLOUD);
  const scene = prefab(Demo, f => (
    <Box name="Demo" anchorX={0} anchorY={0} left={0} right={0} top={0} bottom={0}>
      <Shapes shapes={[{ kind: 'box', fill: 0xd9c9a3 }]} left={0} right={0} top={0} bottom={0} />
      <Sprite picture={cloud} mode="tiled" left={0} right={0} top={0} height={80} />
      <Sprite picture={panel} width={560} height={260} top={100} centerX={0}>
        <Label
          text="山海仙途"
          face="title"
          fontSize={56}
          color={0x7a2f22}
          outlineColor={0xf8e8b8}
          outlineWidth={3}
          top={20}
          centerX={0}
        />
        <Label
          width={500}
          fontSize={22}
          top={110}
          centerX={0}
          text="天地玄黄，宇宙洪荒。日月盈昃，辰宿列张。寒来暑往，秋收冬藏。闰余成岁，律吕调阳。Level 25 reached, 1,234,567 pts."
        />
      </Sprite>
      <RichText
        width={560}
        top={380}
        centerX={0}
        fontSize={24}
        text="<color=#2f6f5f>翠玉</color>与<b>粗体</b>、<i>斜体</i>、<u>下划线</u>、<size=36>大字</size>、<outline color=#b33a2b width=2><color=#ffffff>描边</color></outline>，图<img src='demo/seal'/>文<img src='demo/seal' height=44 offset=-4/>混排，&lt;不是标签&gt;。"
      />
      <Sprite picture={seal} x={100} y={560} />
      <Sprite picture={seal} x={220} y={560} scaleX={-1} />
      <Sprite picture={seal} x={340} y={560} grayscale>
        <Label text="灰" color={0xb33a2b} fontSize={30} />
      </Sprite>
      <Sprite picture={seal} x={460} y={560} tint={0xffa0a0} opacity={160} />
      <Sprite bind={f.seal} picture={seal} x={560} y={560} width={64} />
      <Box x={100} y={420} width={90} height={90} add={<Mask shape="ellipse" />}>
        <Sprite picture={panel} width={90} height={90} />
        <Sprite picture={seal} x={20} y={20} />
      </Box>
      <Box x={220} y={420} width={90} height={60} add={<Mask />}>
        <Sprite picture={seal} />
      </Box>
      <Box x={340} y={420} width={96} height={96} add={<Mask shape="picture" picture={seal} />}>
        <Sprite picture={cloud} mode="tiled" width={96} height={96} />
      </Box>
      <Box x={460} y={420} width={50} height={50} add={<Mask shape="ellipse" inverted />}>
        <Sprite picture={seal} />
      </Box>
      <Sprite picture={seal} x={560} y={420} mode="filled" fillType="radial" fillStart={0.25} fillRange={-0.7} />
      <Box x={320} y={320} width={400} height={30}>
        <Shapes
          shapes={[{ kind: 'box', radius: 15, fill: 0x4a4036, stroke: 0xb58a3c, strokeWidth: 2 }]}
          left={0}
          right={0}
          top={0}
          bottom={0}
        />
        <ProgressBar bind={f.bar} picture={panel} width={390} height={24} />
        <Label bind={f.time} color={0xffffff} outlineWidth={2} fontSize={18} />
      </Box>
      <Shapes
        x={100}
        y={200}
        width={120}
        height={120}
        shapes={[
          { kind: 'oval', fill: 0xf3ead6, stroke: 0x7a2f22, strokeWidth: 3 },
          {
            kind: 'polygon',
            points: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(i => ({
              x: (i % 2 ? 20 : 50) * Math.sin((i * Math.PI) / 5),
              y: (i % 2 ? 20 : 50) * Math.cos((i * Math.PI) / 5),
            })),
            fill: 0xb58a3c,
          },
        ]}
      />
      <Shapes
        x={260}
        y={200}
        width={120}
        height={120}
        shapes={[
          { kind: 'arc', x: 0, y: 0, radius: 50, from: 20, to: 300, stroke: 0x2f6f5f, strokeWidth: 10 },
          {
            kind: 'line',
            points: [
              { x: -60, y: -50 },
              { x: 0, y: 30 },
              { x: 60, y: -50 },
            ],
            stroke: 0xb33a2b,
            strokeWidth: 4,
          },
          { kind: 'arc', x: 0, y: 0, radius: 20, from: 0, to: 90, fill: 0xb58a3c },
        ]}
      />
      <Label
        x={460}
        y={220}
        width={160}
        height={60}
        overflow="shrink"
        fontSize={40}
        text="放不下就缩小一些的文字"
        align="center"
      />
      <Label
        x={460}
        y={150}
        width={160}
        height={30}
        overflow="clamp"
        wrap={false}
        fontSize={22}
        text="放不下就截断的文字"
      />
    </Box>
  ));
  engine.stage.root.addChild(scene.make().node);
}
