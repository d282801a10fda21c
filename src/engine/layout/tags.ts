import type { Element, Props } from '../prefab/Element';
import { Layout } from './Layout';

type LayoutProps = Omit<Props<Layout>, 'direction'>;

/** Children from left to right. */
export const Row = (props: LayoutProps): Element => ({ type: Layout, props: { direction: 'row', ...props } });

/** Children from top to bottom, each as wide as the column unless it has a width of its own. */
export const Column = (props: LayoutProps): Element => ({ type: Layout, props: { direction: 'column', ...props } });

/** Children in lines of equal cells. */
export const Grid = (props: LayoutProps): Element => ({ type: Layout, props: { direction: 'grid', ...props } });
