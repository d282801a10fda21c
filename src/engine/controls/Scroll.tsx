import { Layout, type LayoutSettings } from '../layout/Layout';
import type { Props } from '../prefab/Element';
import { Box, Fill } from '../prefab/tags';
import { Mask } from '../visuals/Mask';
import { ScrollView } from './ScrollView';

type ScrollProps = Props<ScrollView> & Partial<Pick<LayoutSettings, 'gap' | 'padding'>>;

/** A scroll view around a column that follows its children; with `horizontal`, around a row. */
export const Scroll = ({ children, gap, padding, horizontal = false, ...props }: ScrollProps) => (
  <ScrollView horizontal={horizontal} vertical={!horizontal} fades={true} {...props}>
    <Fill name="view" add={<Mask />}>
      <Box
        name="content"
        anchorX={0}
        anchorY={1}
        {...(horizontal ? { top: 0, bottom: 0 } : { left: 0, right: 0 })}
        add={<Layout direction={horizontal ? 'row' : 'column'} gap={gap} padding={padding} />}
      >
        {children}
      </Box>
    </Fill>
  </ScrollView>
);
