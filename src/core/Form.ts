import {useEffect, useLayoutEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {i18n} from '../i18n/i18n';
import type {TextKey} from '../i18n/keys';
import {eventEmitter, MISTAKE} from '../store/eventEmitter';
import {Observable, useObservable} from '../store/Observable';
import {carryOut, type CarryOutOptions} from './carryOut';
import {tellOutcome, type ActionPlace, type FailedOutcome} from './tellOutcome';

/** Error texts, by the name of the field. */
export type Faults<Values> = Partial<Record<keyof Values, string>>;

interface FormState<Values> {
  values: Values;
  faults: Faults<Values>;
  isSending: boolean;
  /** Outcome unknown: buttons stay disabled for two seconds so that the customer reads it. */
  isUnread: boolean;
  /** The fields that have not changed since the customer confirmed last. */
  tried: readonly (keyof Values)[];
}

export interface FormOptions<Values, Result> extends Pick<
  CarryOutOptions<Result>,
  'texts' | 'name' | 'about' | 'reload' | 'done' | 'unanswered' | 'failed'
> {
  /** The initial values, in the order of the fields on the screen: the first wrong one gets the cursor. */
  first: Values;
  /** Runs when the customer confirms. */
  check?: (values: Values) => Faults<Values>;
  /** Without it nothing is sent, and `done` gets the typed values. */
  submit?: (values: Values) => Promise<Result>;
  /** Fields that are emptied after a success, such as passwords. The others keep their values. */
  secrets?: readonly (keyof Values)[];
  /**
   * A new password and its repetition. Once they were refused, a change of the first empties the second: nobody sees what
   * they add to, and if both were taken for the whole, the customer wouldn't know their own password.
   */
  newPassword?: readonly [keyof Values, keyof Values];
  /** By the bank's error key: the field to mark as wrong, and a text to show in place of the usual one. */
  refusals?: Readonly<Record<string, {field?: keyof Values; text?: TextKey}>>;
  /** The sheet that contains the form, or another object that shows the loader and the outcome. */
  sheet?: ActionPlace;
  /**
   * Keeps what was typed for whoever opens the form again. Make it where the form is opened from: for a sheet that
   * `comesBack`, outside of `innerView`.
   */
  draft?: Draft<Values>;
}

/** What was typed in one form, except its secrets, while that is closed. */
export interface Draft<Values> {
  typed?: Values;
}

interface Focusable {
  focus(): void;
}

/** A field that holds its own value, such as a date picker. */
interface Picker extends Focusable {
  getValue(): {value: string};
  clear(): void;
  /** Shows the error until another value is chosen. */
  setFault(fault?: string): void;
  /** Called when its value may have changed. */
  onChange?: () => void;
}

/** The values of a form, their errors, and sending them once. */
export class Form<Values extends object, Result = unknown> extends Observable<FormState<Values>> {
  private readonly inputs = new Map<keyof Values, Focusable>();
  private readonly pickers = new Map<keyof Values, Picker>();
  /** The field that gets the cursor as soon as it is drawn. */
  private awaited?: keyof Values;

  /** The last attempt to send failed a check, and a notice says so until nothing is wrong any more. */
  private hasMistake = false;

  constructor(private options: FormOptions<Values, Result>) {
    super({
      values: options.draft?.typed ?? options.first,
      faults: {},
      isSending: false,
      isUnread: false,
      tried: [],
    });
  }

  /** `useForm` calls it after each render, so that `submit` and `done` see the latest props. */
  readonly follow = (options: FormOptions<Values, Result>): void => {
    this.options = options;
  };

  override change(part: Partial<FormState<Values>>): void {
    super.change(part);
    if (!this.hasMistake || Object.values(this.state.faults).some(Boolean)) return;
    this.hasMistake = false;
    eventEmitter.emit('dismiss-notice', MISTAKE);
  }

  readonly set = <Name extends keyof Values>(name: Name, value: Values[Name]): void => {
    const {values, faults, tried} = this.state;
    const {first, newPassword} = this.options;
    const isChosenAnew = newPassword?.[0] === name && tried.includes(name);
    this.change({
      values: {...values, ...(isChosenAnew && {[newPassword[1]]: first[newPassword[1]]}), [name]: value},
      faults: {...faults, [name]: undefined},
      tried: tried.filter(other => other !== name),
    });
  };

  /** What a text field needs: `<CustomTextInput {...form.field('username')} />`. */
  readonly field = (name: TextFieldOf<Values>) => ({
    ...this.marks(name),
    value: this.state.values[name] as string,
    onChangeText: (text: string) => this.set(name, text as Values[typeof name]),
  });

  /**
   * The props of a field whose value isn't a text: its error and its ref. Pass the value from `state.values`, and
   * change it with `set`.
   */
  readonly marks = (name: keyof Values) => {
    const error = this.state.faults[name];
    return {
      error,
      displayError: error !== undefined,
      isTried: this.state.tried.includes(name),
      ref: (input: Focusable | null) => {
        if (input) this.inputs.set(name, input);
        else this.inputs.delete(name);
        if (input && this.awaited === name) this.focus(name);
      },
    };
  };

  /** The props of a picker. Its value is read when the form is sent. */
  readonly picker = (name: TextFieldOf<Values>) => ({
    ref: (picker: Picker | null) => {
      if (picker) {
        picker.onChange = this.recheck;
        this.pickers.set(name, picker);
      } else this.pickers.delete(name);
      this.marks(name).ref(picker);
    },
  });

  /**
   * Checks the fields with errors again: an error may depend on several fields, and changing any of them may correct
   * it. Errors that came from the bank are removed.
   */
  readonly recheck = (): void => {
    const {faults} = this.state;
    if (!Object.values(faults).some(Boolean)) return;
    const found: Faults<Values> = this.options.check?.(this.read()) ?? {};
    const changed = (Object.keys(faults) as (keyof Values)[]).filter(
      name => faults[name] && faults[name] !== found[name],
    );
    if (changed.length === 0) return;
    this.change({faults: {...faults, ...Object.fromEntries(changed.map(name => [name, found[name]]))}});
    for (const name of changed) this.pickers.get(name)?.setFault(found[name]);
  };

  /** Empties these fields. */
  readonly clear = (names: readonly TextFieldOf<Values>[]): void => {
    const empty = Object.fromEntries(names.map(name => [name, '']));
    this.change({values: {...this.state.values, ...empty}, faults: {}});
    for (const name of names) {
      this.pickers.get(name)?.clear();
      this.pickers.get(name)?.setFault(undefined);
    }
  };

  readonly send = async (): Promise<void> => {
    const {isSending, isUnread} = this.state;
    if (isSending || isUnread) return;
    const values = this.read();
    // Also before a check: a repetition that differs is to be typed again, too.
    this.change({tried: Object.keys(values) as (keyof Values)[]});
    const faults: Faults<Values> = this.options.check?.(values) ?? {};
    this.pickers.forEach((picker, name) => picker.setFault(faults[name]));
    const wrong = (Object.keys(this.options.first) as (keyof Values)[]).find(name => faults[name]);
    if (wrong !== undefined) {
      this.mark(faults, wrong);
      this.hasMistake = true;
      this.tellMistake(faults[wrong] ?? '');
      return;
    }
    Keyboard.dismiss();
    // What was wrong has been corrected.
    this.hasMistake = false;
    eventEmitter.emit('dismiss-notice');
    const {submit, texts, name, about, reload, unanswered, failed} = this.options;
    // Without a request the result is what was typed.
    if (!submit) await this.finish(values as unknown as Result);
    else
      await carryOut(() => submit(values), {
        place: this.place,
        texts,
        name,
        about,
        reload,
        done: this.finish,
        unanswered,
        failed,
      });
  };

  /** Puts the cursor into the field; if it isn't drawn yet, as soon as it is. */
  readonly focus = (name: keyof Values): void => {
    const input = this.inputs.get(name);
    this.awaited = input ? undefined : name;
    input?.focus();
  };

  /** Call on unmount: removes the notice about a mistake in this form. */
  readonly leave = (): void => {
    const {draft} = this.options;
    if (draft) draft.typed = this.withoutSecrets();
    if (this.hasMistake) eventEmitter.emit('dismiss-notice');
  };

  readonly reset = (): void => this.change({values: this.options.first, faults: {}});

  /** What was typed, with its secrets emptied. */
  private readonly withoutSecrets = (): Values => {
    const {first, secrets = []} = this.options;
    const emptied = Object.fromEntries(secrets.map(name => [name, first[name]])) as Partial<Values>;
    return {...this.read(), ...emptied};
  };

  /** Pass it to `carryOut` for another action of the same form, which then shows that action's loader and errors. */
  readonly place: ActionPlace = {
    showLoading: () => {
      this.change({isSending: true, faults: {}});
      this.options.sheet?.showLoading();
    },
    hideLoading: () => {
      this.change({isSending: false});
      this.options.sheet?.hideLoading();
    },
    tell: outcome => this.tell(outcome),
    setUnread: isUnread => {
      this.change({isUnread});
      this.options.sheet?.setUnread?.(isUnread);
    },
  };

  private read(): Values {
    const chosen = [...this.pickers].map(([name, picker]) => [name, picker.getValue().value]);
    return {...this.state.values, ...Object.fromEntries(chosen)} as Values;
  }

  private readonly finish = (result: Result): unknown => {
    const {secrets, done} = this.options;
    if (secrets) this.change({values: this.withoutSecrets()});
    return done?.(result);
  };

  private tell(outcome: FailedOutcome): void {
    const {refusals = {}, sheet} = this.options;
    const {field, text} = refusals[outcome.key ?? ''] ?? {};
    const told = text ? {...outcome, message: i18n(text)} : outcome;
    if (field !== undefined) this.mark({[field]: told.message} as Faults<Values>, field);
    tellOutcome(told, sheet);
  }

  private tellMistake(message: string): void {
    tellOutcome({message, isUnknown: false, about: MISTAKE}, this.options.sheet);
  }

  private mark(faults: Faults<Values>, wrong: keyof Values): void {
    this.change({faults});
    this.focus(wrong);
  }
}

/** A form, whatever its fields are. */
export type AnyForm = Observable<{isSending: boolean; isUnread: boolean}> & Pick<Form<object>, 'send'>;

/** What a text field gets from its form. */
export type FormField = ReturnType<Form<{text: string}>['field']>;

type TextFieldOf<Values> = {
  [Name in keyof Values]-?: Values[Name] extends string ? Name : never;
}[keyof Values];

/** The form of a component, which is drawn again on each change. What was typed stands in `state.values`. */
export const useForm = <Values extends object, Result = Values>(
  options: FormOptions<Values, Result>,
): Form<Values, Result> => {
  const [form] = useState(() => new Form(options));
  useEffect(() => form.follow(options));
  // A plain effect would end too late: the pickers are gone by then, with what was chosen in them.
  useLayoutEffect(() => form.leave, [form]);
  useObservable(form);
  return form;
};
