/*
 * Chooses one gallery page by the `page` prop and draws it inside a common scroll view. The pages
 * take no props from here, so each one has to bring its own data and state. A new page needs an
 * import and an entry in the table, after which its key is the name to ask for.
 */
import type {ComponentType} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {BaseScreen} from '../../src/core/BaseScreen';
import {AccountPickers} from './AccountPickers';
import {Buttons} from './Buttons';
import {Cameras} from './Cameras';
import {Cheques} from './Cheques';
import {Choices} from './Choices';
import {GeneratedCodes, SmsCodes} from './Codes';
import {Dates} from './Dates';
import {Displays} from './Displays';
import {Fields} from './Fields';
import {FixedChoices} from './FixedChoices';
import {FormPickers} from './FormPickers';
import {Headers} from './Headers';
import {Languages} from './Languages';
import {Lists} from './Lists';
import {Overlays} from './Overlays';
import {Pickers} from './Pickers';
import {Pictures} from './Pictures';
import {Receipts} from './Receipts';
import {ManyCards, PaymentSliders, Sliders} from './Sliders';
import {Updates} from './Updates';

/**
 * The keys are the accepted values of `page`. The record type promises a component for any string,
 * although an unknown key gives undefined, so the lookup needs its own fallback.
 */
const PAGES: Record<string, ComponentType> = {
  buttons: Buttons,
  cameras: Cameras,
  cheques: Cheques,
  choices: Choices,
  headers: Headers,
  languages: Languages,
  fields: Fields,
  dates: Dates,
  displays: Displays,
  fixedChoices: FixedChoices,
  lists: Lists,
  overlays: Overlays,
  smsCodes: SmsCodes,
  generatedCodes: GeneratedCodes,
  pickers: Pickers,
  accountPickers: AccountPickers,
  formPickers: FormPickers,
  pictures: Pictures,
  sliders: Sliders,
  manyCards: ManyCards,
  paymentSliders: PaymentSliders,
  receipts: Receipts,
  updates: Updates,
};

export class Gallery extends BaseScreen<{page?: string}> {
  /**
   * With "handled", a tap on a button works while the keyboard is open, without a first tap to
   * close it.
   */
  override render() {
    // A missing or unknown page shows `Fields`. The capital letter matters: JSX takes a lowercase
    // tag for a built-in element.
    const Page = PAGES[this.props.page ?? ''] ?? Fields;
    return (
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Page />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({content: {padding: 16, gap: 8}});
