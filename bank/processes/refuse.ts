import {Refusal} from '../Refusal';
import type {Call} from '../route';
import {spoken, type Words} from '../words';

/** The customer reads why the step can't be done. */
export const refuse = (text: Words, {request}: Call<unknown>): never => {
  throw new Refusal('process_action_error', {message: spoken(text, request)});
};
