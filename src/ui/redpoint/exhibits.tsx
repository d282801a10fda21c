import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Component, prefab, Row } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { newcomer } from '#server/progress/Progress';
import { FullWindow, Heading, ListRow, PrimaryButton, RedDot, RoundButton, SmallButton, Text } from '../kit/look';
import { TabListComp } from '../kit/tab';

/** A newcomer has looked at no portrait yet, and has no pieces. */
const red = ['playerInfo-head'];
const dark = ['redPointBag-debris'];

const icon = (id: number) => PathConfig.Img_ItemIcon.setValues(id);

class Dots extends Component {}

const dots = prefab(Dots, () => (
  <FullWindow title="#红点">
    <TabListComp
      height={56}
      selectedKey="selected"
      items={[
        { key: 'selected', text: '日常', redPointTypeList: red },
        { key: 'red', text: '成就', redPointTypeList: red },
        { key: 'dark', text: '商店', redPointTypeList: dark },
        { key: 'locked', text: '福利', redPointTypeList: red, interactable: false },
      ]}
    />
    <ListRow>
      <Text text="#有新的头像" grow={1} />
      <SmallButton text="#查看" />
      <RedDot keys={red} />
    </ListRow>
    <ListRow>
      <Text text="#残影还没有集齐" grow={1} />
      <SmallButton text="#查看" />
      <RedDot keys={dark} />
    </ListRow>
    <Heading text="#按钮" />
    <Row gap={space.large} justify="center">
      <RoundButton icon={icon(901)} text="#名帖">
        <RedDot keys={red} />
      </RoundButton>
      <RoundButton icon={icon(201)} text="#行囊">
        <RedDot keys={dark} />
      </RoundButton>
      <PrimaryButton text="#更换">
        <RedDot keys={red} />
      </PrimaryButton>
    </Row>
  </FullWindow>
));

export const exhibits: Exhibits = { RedDots: { as: newcomer, open: dots } };
