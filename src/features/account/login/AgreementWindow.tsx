import { type Label, prefab, WebView } from '#engine';
import { FullWindow, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

export interface AgreementData {
  readonly title?: string;
  readonly url?: string;
}

/** Shows a document. */
export class AgreementWindow extends UIBaseWindow<AgreementData> {
  titleLabel!: Label;
  webView!: WebView;

  protected override start(): void {
    const { title = '', url = '' } = this.initData ?? {};
    this.titleLabel.text = title;
    this.webView.url = url;
  }
}

export default prefab(AgreementWindow, f => (
  <FullWindow title="#login.documents">
    <Title bind={f.titleLabel} size="heading" tone="gold" align="center" />
    <WebView bind={f.webView} grow={1} />
  </FullWindow>
));
