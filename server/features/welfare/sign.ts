import { NoviceSignService } from '#protocol/noviceSign';
import { SignService } from '#protocol/sign';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const sign = unbuilt(empty(SignService, 'SignInfo'), empty(NoviceSignService, 'NoviceSignInfo'));
