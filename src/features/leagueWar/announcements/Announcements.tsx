import { Fill, Nested } from '#engine';
import { popKillMessage } from './PopKillMessage';
import { popKillMessageTrigger } from './PopKillMessageTrigger';
import { slgKillPop } from './SlgKillPopScripts';
import { marquee } from './SlgMarQueeScripts';

/** What the war screen tells by itself. None of it takes a touch. */
export const Announcements = () => (
  <Fill name="Announcements">
    <Nested of={marquee} centerX={0} top={70} />
    <Nested of={popKillMessage} centerX={-20} top={428} />
    <Nested of={slgKillPop} left={130} top={512} />
    <Nested of={popKillMessageTrigger} centerX={0} top={214} />
  </Fill>
);
