import type {Draft} from './Form';

/**
 * What was typed in a later step, for whoever goes back to correct something and on again. The step before keeps it,
 * because going back removes the later one.
 */
export class KeptDraft<Values> {
  private subject = '';
  private draft: Draft<Values> = {};

  /** The draft of what this subject names, such as a receiver. Another subject begins anew. */
  about(subject: string): Draft<Values> {
    if (subject !== this.subject) this.draft = {};
    this.subject = subject;
    return this.draft;
  }
}
