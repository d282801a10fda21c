/** The text without its colours; what else is marked up stays. */
export const RemoveRichTextColorTag = (text: string): string => text.replace(/<\/?color[^>]*>/g, '');
