import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {FadingView} from '../../components/basics/FadingView';
import {Settling} from '../../components/basics/Settling';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {DepositInput} from '../../components/inputs/DepositInput';
import {carryOut} from '../../core/carryOut';
import {useForm} from '../../core/Form';
import {useInquiry} from '../../core/useInquiry';
import {i18n} from '../../i18n/i18n';
import {Coverable} from '../../platform/reach';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {getDepositNumberFault} from '../../util/depositNumber';
import {text} from '../../util/readers';
import {askForTitle} from './askForTitle';
import {IbanResult} from './IbanResult';
import {SavedIbanList} from './SavedIbanList';
import {
  isSavedIban,
  loadSavedIbans,
  removeSavedIban,
  type DepositIban,
  type SavedIbanInquiry,
} from './savedIbans';

interface Result extends DepositIban {
  /** If true, there is no button to save the result. */
  wasSavedBefore: boolean;
}

const calculate = async (depositNumber: string): Promise<Result> => {
  const {data} = await Services.convertTraditionalNumberToIban({depositNumber});
  const ibanNumber = requireAnswer(text(data.ibanNumber));
  const wasSavedBefore = isSavedIban(await loadSavedIbans(), depositNumber);
  return {depositNumber, ibanNumber, wasSavedBefore};
};

const faultOf = (depositNumber: string): string | undefined => {
  const fault = getDepositNumberFault(depositNumber);
  return fault && i18n(fault);
};

/** Asks for a deposit number; its IBAN takes the form's place until the customer wants another one. */
export const IbanCalculator = () => {
  const {isAsking, ask} = useInquiry('here');
  const [saved, setSaved] = useState<readonly SavedIbanInquiry[]>([]);
  const [result, setResult] = useState<Result>();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    loadSavedIbans().then(setSaved, () => undefined);
  }, []);

  const form = useForm({
    first: {depositNumber: ''},
    check: ({depositNumber}) => ({depositNumber: faultOf(depositNumber)}),
    done: ({depositNumber}) =>
      ask(
        () => calculate(depositNumber),
        answer => {
          setResult(answer);
          setShown(true);
        },
        'calculateIban.exceptions',
      ),
  });
  const remove = ({depositNumber}: DepositIban) =>
    carryOut(() => removeSavedIban(depositNumber), {done: setSaved});
  const isSaved = result !== undefined && isSavedIban(saved, result.depositNumber);

  return (
    <ScreenView
      accessibilityLabel={AccessibilityLabels.CALCULATE_IBAN_SCREEN}
      subTitle={i18n('calculateIban.calculateIbanInfo')}
      subTitleIcon={Icons.homeButtons.calculateIban}
      hasMargin={false}
      paddingHorizontal={0}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        {/* Form and result lie in the same place. */}
        <View>
          <Coverable covered={isShown} style={[styles.panel, isShown && styles.behind]}>
            <DepositInput
              {...form.marks('depositNumber')}
              value={form.state.values.depositNumber}
              onChangeText={depositNumber => form.set('depositNumber', depositNumber)}
              placeholder={i18n('calculateIban.depositNumber')}
            />
            <ActionButtons
              leadsOn
              title={i18n('calculateIban.calculateIban')}
              accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
              isWorking={isAsking}
              onPress={form.send}
            />
          </Coverable>
          <Coverable covered={!isShown} style={!isShown && styles.behind}>
            <FadingView visible={isShown} duration={300} style={styles.panel}>
              {result && (
                <IbanResult
                  iban={result}
                  isSaved={isSaved}
                  onSave={
                    result.wasSavedBefore
                      ? undefined
                      : () => (isSaved ? remove(result) : askForTitle(result, setSaved))
                  }
                  onBack={() => setShown(false)}
                />
              )}
            </FadingView>
          </Coverable>
        </View>
        {saved.length > 0 && (
          <Settling step={saved.length}>
            <SavedIbanList saved={saved} onRemove={remove} />
          </Settling>
        )}
      </ScrollView>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  /** Form and result are equally high: nothing below them moves. */
  panel: {minHeight: 168, padding: Spacing.edge, backgroundColor: Colors.white},
  behind: {position: 'absolute', top: 0, start: 0, end: 0},
});
