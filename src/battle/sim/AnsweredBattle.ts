export type Answer = 'loading' | 'creatures' | 'client' | 'action' | 'turnAction' | 'turnEnd';

/** A battle goes on when the screen has answered. An answer may come before anybody waits for it. */
export abstract class AnsweredBattle {
  protected readonly answers = new Set<Answer>();

  clientLoadingReady(): void {
    this.answers.add('loading');
  }

  clientCreaturesReady(): void {
    this.answers.add('creatures');
  }

  clientReady(): void {
    this.answers.add('client');
  }

  actionReady(): void {
    this.answers.add('action');
  }

  turnActionReady(): void {
    this.answers.add('turnAction');
  }

  turnEnd(): void {
    this.answers.add('turnEnd');
  }
}
