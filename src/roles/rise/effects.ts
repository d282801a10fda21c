export const RiseEffect = {
  DAIS: 'spine/ui/feishengtai/dais',
  SERVES: 'spine/ui/feishengtai/serves',
  READY: 'spine/ui/feishengtai/ready',
  BREAKTHROUGH: 'spine/ui/wendingsanjing/gouyu',
} as const;

/** From the start of a breakthrough until its bolts have struck and the light breaks out. */
export const STRIKE_SECONDS = 0.45;
