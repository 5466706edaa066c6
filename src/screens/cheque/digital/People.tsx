import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {SectionTitle} from '../../../components/basics/SectionTitle';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {dateOf, Formats} from '../../../util/dateFormats';
import type {Person} from './readCheque';

const Fact = ({label, children}: {label: string; children: string | undefined}) =>
  children ? <CustomText number style={styles.fact}>{`${label}: ${children}`}</CustomText> : null;

export const PersonRow = ({person}: {person: Person}) => (
  <View accessible style={styles.person}>
    {person.name ? (
      <CustomText fontWeight="bold" style={styles.name}>
        {person.name}
      </CustomText>
    ) : null}
    <Fact label={i18n('payCheque.receiverCode')}>{person.nationalId ?? person.pervasiveId}</Fact>
    <Fact label={i18n('payCheque.signer')}>{person.signerId}</Fact>
    <Fact label={i18n('payCheque.acceptanceStatus')}>
      {person.acceptanceStatus && textOfCode('payCheque.acceptanceStatusList', person.acceptanceStatus)}
    </Fact>
    <Fact label={i18n('payCheque.lastActionDate')}>
      {person.lastActionDate ? dateOf(person.lastActionDate, Formats.fullDate2) : undefined}
    </Fact>
  </View>
);

/** To whom a cheque goes, or who signs for them: the last one on top, as where they are entered. */
export const People = ({title, people}: {title: string; people: readonly Person[]}) => (
  <>
    <SectionTitle title={title} />
    {people.map((person, index) => <PersonRow key={index} person={person} />).reverse()}
  </>
);

const styles = StyleSheet.create({
  person: {paddingVertical: Spacing.cards, borderTopWidth: 1, borderTopColor: Colors.lightDivider},
  name: {...Typography.row, color: Colors.textDark},
  fact: {...Typography.row, color: Colors.textDark2},
});
