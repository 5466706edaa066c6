import {NativeText, type TextCommand} from './NativeText';
import type {PhoneState} from './phoneState';
import type {View} from './View';

interface KeyboardParts {
  system: PhoneState['system'];
  /** A view as it is drawn now. */
  find: (tag: number) => View | undefined;
  send: (view: View, event: string, details: object) => void;
  /** Tells the app that the keyboard has opened or closed. */
  tell: (isOpen: boolean) => void;
}

/** What the app has put into a field. */
const textOf = ({props}: View): string => (props.text as string | undefined) ?? '';

/** The phone's keyboard, and the text fields that it types into. */
export class Keyboard {
  private readonly fields = new Map<number, NativeText>();
  private focused?: number;

  constructor(private readonly parts: KeyboardParts) {}

  /** A touch also moves the caret. */
  focus(view: View, caret?: number): void {
    const isOpen = this.focused !== undefined;
    if (this.focused !== view.tag) this.leave();
    this.focused = view.tag;
    this.edit(view, field => {
      field.focus();
      if (caret !== undefined) field.select(caret);
    });
    if (!isOpen) this.parts.tell(true);
  }

  close(): void {
    if (this.focused === undefined) return;
    this.leave();
    this.parts.tell(false);
  }

  /** The keyboard closes with its field. */
  closeWithout(view?: View): void {
    const isGone = this.focused !== undefined && !this.parts.find(this.focused);
    if (isGone || (view && view.tag === this.focused)) this.close();
  }

  /** "\b" deletes. */
  press(key: string): void {
    const view = this.focused === undefined ? undefined : this.parts.find(this.focused);
    if (!view) throw new Error(`The keyboard is closed: nobody can type "${key}".`);
    this.edit(view, field => (key === '\b' ? field.backspace() : field.enter(key)));
  }

  /** The app sets the text of a field. Of one that nobody has touched yet, the phone knows it from the view itself. */
  obey(view: View, command: TextCommand): void {
    if (this.fields.has(view.tag)) this.edit(view, field => field.obey(command));
  }

  /** What stands in a field. */
  read(view: View): string {
    return this.fields.get(view.tag)?.text ?? textOf(view);
  }

  private leave(): void {
    const view = this.focused === undefined ? undefined : this.parts.find(this.focused);
    this.focused = undefined;
    if (view) this.edit(view, field => field.blur());
  }

  private edit(view: View, change: (field: NativeText) => void): void {
    const {system, find, send} = this.parts;
    const {tag, props} = view;
    const field =
      this.fields.get(tag) ?? new NativeText(system, textOf(view), () => find(tag)?.props ?? props);
    this.fields.set(tag, field);
    change(field);
    for (const [event, details] of field.takeEvents()) send(view, event, details);
  }
}
