import { NoviceSignService } from '#protocol/noviceSign';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const noviceSign = unbuilt(empty(NoviceSignService, 'NoviceSignInfo'));
