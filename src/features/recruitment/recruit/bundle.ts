import { answer, lamp } from './art/call';
import { burst, cardBack, greatBurst } from './art/card';
import { EffectPath } from './art/Effect';
import { roleLight, stars } from './art/lights';

export default {
  puppets: {
    [EffectPath.LAMP]: lamp,
    [EffectPath.ANSWER]: answer,
    [EffectPath.CARD]: cardBack,
    [EffectPath.BURST]: burst,
    [EffectPath.GREAT_BURST]: greatBurst,
    [EffectPath.LIGHT]: roleLight,
    [EffectPath.STARS]: stars,
  },
};
