/*
 * Holds the form in which the customer types a destination's number. Each change goes to the form
 * and, through onTyped, to the caller, which can hand the number back later as typed. Once the
 * number is complete, its owner is looked up; sending the form passes the full number and the
 * owner, if known by then, to onChoose. If nothing was kept for this kind, a suitable number from
 * the clipboard fills the empty field when the entry comes into view.
 */
import {useEffect, useImperativeHandle, useRef, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {useOwner} from '../../../components/accounts/useOwner';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {useForm} from '../../../core/Form';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Spacing} from '../../../theme/Spacing';
import type {DestinationStepInputs} from '../steps';
import {NumberField} from './NumberField';
import {OwnerLine} from './OwnerLine';
import {toDestination, TYPED} from './typedNumber';
import type {ChosenDestination} from './useChoice';

export interface TypedEntry {
  /** Empties the field. */
  reset(): void;
}

interface NumberEntryProps extends Pick<DestinationStepInputs, 'typed' | 'onTyped'> {
  ref: Ref<TypedEntry>;
  kind: DestinationKind;
  isInView: boolean;
  isHidden: boolean;
  onChoose: (destination: ChosenDestination) => unknown;
}

/**
 * Takes the number of a destination. It has its own state, so that the list below isn't drawn again with each digit.
 */
export const NumberEntry = ({ref, kind, typed, onTyped, isInView, isHidden, onChoose}: NumberEntryProps) => {
  const {isReady, getFault, getCopied} = TYPED[kind];
  // A number typed for another kind isn't taken over. Undefined means that nothing was kept; ''
  // means that the customer emptied the field, and then the clipboard is left alone.
  const kept = typed?.kind === kind ? typed.number : undefined;
  /** The number in the field comes from the clipboard. */
  const isCopied = useRef(false);
  const form = useForm({
    first: {number: kept ?? ''},
    check: ({number}) => {
      const fault = getFault(number);
      return {number: fault && i18n(fault)};
    },
    done: ({number}) => {
      // A copied number isn't kept as a typed one, so the clipboard may be consulted again next
      // time.
      onTyped({kind, number: isCopied.current ? undefined : number});
      // The owner may still be undefined here; useChoice then asks the bank itself.
      return onChoose({kind, number: toDestination(kind, number), owner: owner.data});
    },
  });
  const {number} = form.state.values;
  useImperativeHandle(ref, () => ({reset: () => form.set('number', '')}), [form]);
  const field = form.field('number');
  // An incomplete number is passed as undefined. For an IBAN, 24 typed characters become 26 with
  // the "IR" in front.
  const owner = useOwner(kind, isReady(number) ? toDestination(kind, number) : undefined);

  useEffect(() => {
    if (!isInView || kept !== undefined) return;
    void getCopied?.().then(copied => {
      if (!copied || form.state.values.number !== '') return;
      isCopied.current = true;
      form.set('number', copied);
    });
  }, [isInView, kept, getCopied, form]);

  return (
    <View style={[styles.entry, isHidden && styles.hidden]}>
      <NumberField
        {...field}
        kind={kind}
        onChangeText={number => {
          // Once edited, even a copied number counts as typed.
          isCopied.current = false;
          field.onChangeText(number);
          onTyped({kind, number});
        }}
      />
      <OwnerLine kind={kind} number={toDestination(kind, number)} owner={owner} />
      <ActionButtons leadsOn title={i18n('general.continue')} onPress={form.send} />
    </View>
  );
};

/**
 * A hidden entry stays mounted, so its form keeps the number.
 */
const styles = StyleSheet.create({entry: {padding: Spacing.edge}, hidden: {display: 'none'}});
