import { space } from '#art/theme';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, whole } from '#engine';
import { Card, Tag } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { CardFace } from './CardFace';
import { CardId, contractOf } from './cards';
import { privilegeCard } from './PrivilegeCard';

/** The tab of the privilege card. */
export class PrivilegeRuleWindow extends TabPanelComp {
  cardName!: Label;
  term!: Label;

  override updateView(): void {
    const contract = contractOf(CardId.PRIVILEGE);
    this.cardName.text = LocaleDesc(contract.name());
    this.term.text = LocaleFormat('card.term', contract.duration());
  }
}

export const privilegePanel = prefab(PrivilegeRuleWindow, f => (
  <Column {...whole} gap={space.small} justify="center">
    <CardFace card="privilege" bindName={f.cardName} saying="#card.privilegeSaying">
      <Tag bindText={f.term} />
    </CardFace>
    <Card>
      <Nested of={privilegeCard} />
    </Card>
  </Column>
));
