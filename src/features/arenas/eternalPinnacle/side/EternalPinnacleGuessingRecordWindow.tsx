import { Column, prefab, Row } from '#engine';
import { Inset, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Unheld } from '../Unheld';

const COUNTS = ['guessCount', 'bingoCount', 'itemCount'];

export class EternalPinnacleGuessingRecordWindow extends UIBaseWindow {}

export default prefab(EternalPinnacleGuessingRecordWindow, () => (
  <Popup title="#pinnacle.guesses">
    <Inset>
      <Row justify="center">
        {COUNTS.map(count => (
          <Column width={140} align="center">
            <Title text="0" tone="cinnabar" />
            <Text text={`#pinnacle.${count}`} size="small" tone="soft" />
          </Column>
        ))}
      </Row>
    </Inset>
    <Unheld text="pinnacle.noGuesses" height={340} />
  </Popup>
));
