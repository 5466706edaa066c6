/*
 * Asks the bank which numbers of sheets a new cheque book may have and offers them as radio
 * buttons. The choice itself is kept by the parent: it comes in as `chosen` and goes out through
 * `onChoose`. As soon as the sizes are there, the fewest is chosen without a press.
 */
import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {RadioButton} from '../../components/inputs/RadioButton';
import {Loadable} from '../../core/Loadable';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import {useObservable} from '../../store/Observable';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {readSizes} from './readCheques';

interface BookSizesProps {
  /** The sizes depend on the deposit: for another one, pass another `key` as well. */
  depositNumber: string;
  /**
   * May be the number chosen at the start or the text from a press, so both sides are compared as
   * text: 10 and '10' select the same button.
   */
  chosen: number | string;
  /** Gets a number that the customer has chosen as a text, as the bank expects it. */
  onChoose: (size: number | string) => void;
}

/** How many sheets a new book may have: the fewest unless the customer chooses another number. */
export const BookSizes = ({depositNumber, chosen, onChoose}: BookSizesProps) => {
  // Made once by the initialiser, so the same `Loadable` serves every render.
  const [sizes] = useState(() => new Loadable<number[]>());
  const {data: offered = [], error, loading} = useObservable(sizes);
  // Also serves as the retry after an error. `onChoose` must keep its identity between renders: a
  // new function makes a new `load`, the effect runs again, and the customer's choice is replaced
  // by the fewest.
  const load = useCallback(async () => {
    await sizes.load(async () => {
      const {data} = await Services.getAvailableChequeBookSheets({depositNumber});
      // Duplicates would give two buttons the same key. The comparison is numeric because the
      // default sort compares texts: [50, 100, 25, 50] becomes [25, 50, 100], not [100, 25, 50].
      return [...new Set(requireAnswer(readSizes(data.availableCount)))].sort((one, other) => one - other);
    });
    // Read from `sizes` itself, as `offered` still holds the value from the render in which `load`
    // was made. After a failure or an empty answer there may be no first size, and nothing is
    // chosen.
    const fewest = sizes.state.data?.[0];
    if (fewest !== undefined) onChoose(fewest);
  }, [depositNumber, onChoose, sizes]);
  useEffect(() => {
    void load();
    return () => sizes.forget();
  }, [load, sizes]);

  if (loading) return <Loader loading height={40} />;
  if (error !== undefined)
    return (
      <ErrorMessage error={error} texts="exceptions.login" onTrayAgainPress={load} style={styles.failure} />
    );
  if (offered.length === 0)
    return <ErrorMessage message={i18n('cheque.noNewBookForDeposit')} style={styles.failure} />;
  return (
    <View role="radiogroup" aria-label={i18n('cheque.chequeSheetsCount')} style={styles.sizes}>
      <CustomText style={styles.label}>{`${i18n('cheque.chequeSheetsCount')}:`}</CustomText>
      {offered.map(size => (
        <RadioButton
          key={size}
          title={`${localizeNumbers(size)} ${i18n('cheque.sheet')}`}
          selected={String(size) === String(chosen)}
          onOptionPress={() => onChoose(String(size))}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  failure: {marginTop: Spacing.edge},
  sizes: {flexDirection: 'row', flexWrap: 'wrap', marginTop: Spacing.edge},
  label: {...Typography.text, width: '100%'},
});
