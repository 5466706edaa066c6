import {memo, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Later} from '../../components/basics/Later';
import type {BpmsInput} from '../../components/inputs/formField/contract';
import type {BpmsParameter} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {BpmsField} from './inputs/BpmsField';
import {colorOf} from './StepHeader';
import type {StepForm} from './stepForm';
import {paperFor, type Papers} from './papers';

export type Controls = Map<BpmsParameter, BpmsInput>;

interface StepFieldsProps {
  form: StepForm;
  papers?: Papers;
  /** Filled with the control of each field that is mounted. */
  controls: Controls;
  /** Called when the customer has entered something. */
  onEntry: () => void;
  /** Called when all fields are drawn: a long form is drawn in pieces. */
  onWhole: (isWhole: true) => void;
}

/** As many fields as are drawn at once. */
const PIECE = 6;

interface Piece {
  /** Name of the group, on its first piece only. The first group shows none, and some have none. */
  title?: string;
  parameters: readonly BpmsParameter[];
}

const toPieces = ({groups}: StepForm): Piece[] =>
  groups.flatMap(({name, parameters}, group) =>
    Array.from({length: Math.max(1, Math.ceil(parameters.length / PIECE))}, (_, place) => ({
      title: group > 0 && place === 0 ? name : undefined,
      parameters: parameters.slice(place * PIECE, (place + 1) * PIECE),
    })),
  );

const End = ({onWhole}: Pick<StepFieldsProps, 'onWhole'>) => {
  useEffect(() => onWhole(true), [onWhole]);
  return null;
};

/** The fields of a step. They are drawn once; after that each field keeps its own state. */
export const StepFields = memo(({form, papers, controls, onEntry, onWhole}: StepFieldsProps) => (
  <>
    {toPieces(form).map(({title, parameters}, piece) => (
      <Later key={piece} now={piece === 0}>
        {Boolean(title) && (
          <View style={[styles.group, {backgroundColor: colorOf(form)}]}>
            <View style={styles.dot} />
            <CustomText number style={styles.groupName}>
              {title}
            </CustomText>
          </View>
        )}
        {parameters.map((parameter, position) => (
          <BpmsField
            key={position}
            parameter={parameter}
            answered={paperFor(parameter, papers)}
            ref={control => {
              if (!control) return void controls.delete(parameter);
              controls.set(parameter, control);
              if (parameter.type !== BPMS.CONSTANT) control.onChange = onEntry;
            }}
          />
        ))}
      </Later>
    ))}
    <Later now={toPieces(form).length < 2}>
      <End onWhole={onWhole} />
    </Later>
  </>
));
StepFields.displayName = 'StepFields';

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.cards,
    marginStart: -20,
    marginVertical: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    borderTopEndRadius: 12,
    borderBottomEndRadius: 12,
  },
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white},
  groupName: {...Typography.text, flexShrink: 1, color: Colors.white},
});
