/*
 * Draws the card with a contact's picture, name, mobile number and email, and the buttons to
 * delete and edit. The picture sits across the card's upper edge, half outside, and both it and
 * the buttons are positioned absolutely, so the card's own spacing has to leave room for them.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {nameOf, type ContactPerson} from '../../domain/contacts/contactBook';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';

interface ContactHeaderProps {
  /**
   * Reduced to one name by `nameOf`; the digits in it and in the mobile number are localized for
   * display.
   */
  person: ContactPerson;
  onEdit: () => unknown;
  /**
   * Called at the press itself, so any question to confirm is up to the caller, as in
   * `ContactDetails`.
   */
  onDelete: () => unknown;
}

/**
 * The icon's size and the offsets below are all worked out from this: half of it, 29, stands above
 * the card and 29 reaches into it.
 */
const PICTURE = 58;

/**
 * An empty text shows as "--", so the line with its icon stays and the card keeps its shape. The
 * test is for '' exactly, so a caller must turn a missing value into an empty string first.
 */
const Line = ({icon, text}: {icon: string; text: string}) => (
  <View style={styles.line}>
    <Icon icon={icon} size={18} color={Colors.textDark2} />
    <CustomText style={styles.text}>{text === '' ? '--' : Constants.LTR_CHAR + text}</CustomText>
  </View>
);

/** Who the contact is, and how to reach them. */
export const ContactHeader = ({person, onEdit, onDelete}: ContactHeaderProps) => {
  // A missing email becomes '', which `Line` shows as "--". The default replaces undefined but not
  // null.
  const {mobileNumber, email = ''} = person;
  // The picture's box is as wide as the card and reaches down to where the buttons are. The
  // buttons come after it and so lie on top; in the opposite order the box could catch their
  // presses.
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Icon icon={Icons.contact.contactCicle} size={PICTURE} color={Colors.lightGray} />
      </View>
      <View style={styles.actions}>
        <Touchable
          accessibilityLabel={i18n('contact.deleteContact')}
          style={styles.action}
          onPress={onDelete}
        >
          <Icon icon={Icons.generalMedium.trash} size={20} color={Colors.failedTextColor} />
        </Touchable>
        <Touchable
          accessibilityLabel={i18n('contact.screenTitles.edit')}
          style={styles.action}
          onPress={onEdit}
        >
          <Icon icon={Icons.generalMedium.edit} size={20} color={CustomerColors.primary} />
        </Touchable>
      </View>
      <CustomText role="heading" fontWeight="bold" style={styles.name}>
        {localizeNumbers(nameOf(person))}
      </CustomText>
      <Line icon={Icons.mobile} text={localizeNumbers(mobileNumber)} />
      <Line icon={Icons.envelope} text={email} />
    </View>
  );
};

/**
 * `marginTop` holds 29 for the part of the picture above the card, and `paddingTop` replaces the
 * general padding with 29 and a gap, so the name starts below the picture. `start` and `end`
 * change sides with the direction of writing, which puts the buttons in the other corner in a
 * right-to-left layout.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.edge,
    marginTop: Spacing.groups + PICTURE / 2,
    marginBottom: Spacing.cards,
    padding: Spacing.edge,
    paddingTop: PICTURE / 2 + Spacing.cards,
    borderRadius: 10,
    backgroundColor: Colors.contact.backgroundColor,
  },
  picture: {position: 'absolute', top: -PICTURE / 2, start: 0, end: 0, alignItems: 'center'},
  actions: {position: 'absolute', top: 0, end: 0, flexDirection: 'row'},
  action: {
    width: Constants.touchHeight,
    height: Constants.touchHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {...Typography.title, textAlign: 'center'},
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards},
  text: {...Typography.text, flex: 1, minWidth: 0},
});
