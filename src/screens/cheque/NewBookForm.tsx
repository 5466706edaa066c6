import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Loader} from '../../components/basics/Loader';
import {FormScreen} from '../../components/forms/FormScreen';
import {RadioButton} from '../../components/inputs/RadioButton';
import {CustomBranchPicker} from '../../components/pickers/CustomBranchPicker';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {useForm} from '../../core/Form';
import {useInquiry} from '../../core/useInquiry';
import {showSuccess} from '../../core/overlays/show';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';

interface NewBookFormProps {
  deposits: DepositItem[];
  onCancel: () => void;
  onDone: () => void;
}

export const NewBookForm = ({deposits, onCancel, onDone}: NewBookFormProps) => {
  const branch = useRef<CustomBranchPicker>(null);
  const [depositNumber, setDepositNumber] = useState<string>();
  const [sizes, setSizes] = useState<number[]>([]);
  const {isAsking, ask} = useInquiry('here');
  const form = useForm({
    first: {sheetsCount: 0},
    check: ({sheetsCount}) => ({
      sheetsCount:
        depositNumber && sheetsCount && branch.current?.getValue().branchCode
          ? undefined
          : i18n('general.fillAllInputs'),
    }),
    submit: ({sheetsCount}) =>
      Services.registerChequeBookRequest({
        depositNumber: depositNumber ?? '',
        sheetsCount,
        branchCode: branch.current?.getValue().branchCode ?? '',
      }),
    texts: 'exceptions.login',
    done: () => {
      showSuccess(i18n('general.confirm'), i18n('cheque.registerNewChequeSuccess'));
      onDone();
    },
  });

  /** The smallest is taken unless the customer chooses another. */
  const offer = (offered: number[]) => {
    const sorted = [...offered].sort((one, other) => one - other);
    setSizes(sorted);
    form.set('sheetsCount', sorted[0] ?? 0);
  };
  useEffect(() => {
    if (!depositNumber) return;
    void ask(
      async () => (await Services.getAvailableChequeBookSheets({depositNumber})).data.availableCount,
      offer,
    );
    // Another deposit has other sizes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [depositNumber]);

  return (
    <FormScreen
      subTitle={i18n('cheque.registerNewChequeBook')}
      subTitleIcon={Icons.cheque.chequeNew}
      form={form}
      other={{title: i18n('general.cancel'), onPress: onCancel}}
    >
      <CustomBranchPicker ref={branch} id="branch" required />
      <DepositPicker
        required
        preDefiendDepositList={deposits}
        onSelectItem={deposit => {
          offer([]);
          setDepositNumber(deposit.depositNumber);
        }}
      />
      {isAsking && <Loader loading height={40} />}
      {sizes.length > 0 && (
        <View role="radiogroup" aria-label={i18n('cheque.chequeSheetsCount')} style={styles.sizes}>
          <CustomText style={Typography.text}>{`${i18n('cheque.chequeSheetsCount')}:`}</CustomText>
          {sizes.map(size => (
            <RadioButton
              key={size}
              title={`${localizeNumbers(size)} ${i18n('cheque.sheet')}`}
              selected={size === form.state.values.sheetsCount}
              onOptionPress={() => form.set('sheetsCount', size)}
            />
          ))}
        </View>
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  sizes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.cards,
    marginTop: Spacing.edge,
  },
});
