import { Fill } from '#engine';
import { AutoClose } from '../widgets/AutoClose';
import { Shade, Sheet, type SheetProps } from './Sheet';

export interface PopupProps extends SheetProps {
  /** Only its buttons close it, and not a tap beside it. */
  modal?: boolean;
}

/** A scroll over the darkened screen, with a column for the content. */
export const Popup = ({ title, bindTitle, bindClose, width, height, gap, modal, children, ...props }: PopupProps) => (
  <Fill {...props}>
    <Shade add={!modal && <AutoClose />} />
    <Sheet title={title} bindTitle={bindTitle} bindClose={bindClose} width={width} height={height} gap={gap}>
      {children}
    </Sheet>
  </Fill>
);
