import {useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {outcomeOf, tellOutcome} from '../../core/carryOut';
import {showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {CustomerColors} from '../../theme/CustomerColors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {convertNumbersToEnglish} from '../../util/digits';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {CustomConfirm} from '../overlays/CustomConfirm';
import {askForName, type FoundAccount} from './askForName';
import {heldBy, removeFromContacts} from './heldBy';

/** Keeps the account of somebody whom the customer has paid in their contact book, or takes it out again. */
export const FavoriteContact = ({kind, owner, number: shown}: FoundAccount) => {
  const number = convertNumbersToEnglish(shown);
  const [isKept, setKept] = useState(false);
  const question = useRef<CustomConfirm>(null);
  useEffect(() => {
    let isHere = true;
    heldBy(number).then(
      person => isHere && setKept(person !== undefined),
      (error: unknown) => isHere && tellOutcome(outcomeOf(error)),
    );
    return () => void (isHere = false);
  }, [number]);

  const remove = async () => {
    await removeFromContacts(number);
    setKept(false);
    showSuccess(i18n('general.signUpSuccess'));
  };
  return (
    <>
      <Touchable
        style={styles.row}
        onPress={() =>
          isKept ? question.current?.show() : askForName({number, kind, owner}, () => setKept(true))
        }
      >
        <Icon
          icon={isKept ? Icons.addedToContacts : Icons.addToContacts}
          size={20}
          color={CustomerColors.primary}
        />
        <CustomText style={styles.text}>
          {i18n(isKept ? 'transfer.removeFromContacts' : 'transfer.addToContacts')}
        </CustomText>
      </Touchable>
      <CustomConfirm
        ref={question}
        confirmIcon={Images.modalImages.removeFromContacts}
        confirmDescription={[i18n('transfer.removeFavouriteContact')]}
        onConfirm={remove}
      />
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.tight,
    minHeight: 44,
    paddingHorizontal: Spacing.edge,
  },
  text: {...Typography.row, flexShrink: 1},
});
