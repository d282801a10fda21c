import type { RichText } from '#engine';

/** Shows a text in which "#img#path#img_end#" stands for a picture. */
export function loadImgText(label: RichText, text: string): void {
  label.text = text.replace(/#img#(.*?)#img_end#/gs, "<img src='$1'/>");
}
