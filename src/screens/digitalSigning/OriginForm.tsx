import {Component, createRef} from 'react';
import {SinglePicker} from '../../components/pickers/SinglePicker';
import {i18n} from '../../i18n/i18n';
import {Services, type AnswerOf} from '../../server/Services';
import type {IssueLocations, NewCustomer} from '../../server/services/customer';
import {Icons} from '../../theme/Icons';

export type Origin = Pick<NewCustomer, 'birthLocationCode' | 'issueLocationCode' | 'religionId'>;

type PlacePicker = SinglePicker<IssueLocations['locations'][number], 'locations'>;
type ReligionPicker = SinglePicker<AnswerOf<'getReligions'>['religions'][number], 'religions'>;

/** What the bank asks of everybody, each chosen from a list. */
export class OriginForm extends Component {
  private readonly birthLocation = createRef<PlacePicker>();
  private readonly issueLocation = createRef<PlacePicker>();
  private readonly religion = createRef<ReligionPicker>();

  /** Nothing until everything is chosen. */
  getOrigin = (): Origin | undefined => {
    const birthLocationCode = this.birthLocation.current?.getValue().value;
    const issueLocationCode = this.issueLocation.current?.getValue().value;
    const religionId = this.religion.current?.getValue().value;
    return birthLocationCode && issueLocationCode && religionId
      ? {birthLocationCode, issueLocationCode, religionId}
      : undefined;
  };

  override render() {
    return (
      <>
        <SinglePicker
          ref={this.birthLocation}
          title={i18n('digitalSigning.formPlaceholders.birthLocation')}
          {...PLACES}
        />
        <SinglePicker
          ref={this.issueLocation}
          title={i18n('digitalSigning.formPlaceholders.issueLocation')}
          {...PLACES}
        />
        <SinglePicker
          ref={this.religion}
          title={i18n('digitalSigning.formPlaceholders.religion')}
          buttonIcon={Icons.down}
          withSearch={false}
          getSinglePickerItems={Services.getReligions}
          singlePickerListName="religions"
          singlePickerNameField="name"
          singlePickerValueField="id"
        />
      </>
    );
  }
}

const PLACES = {
  buttonIcon: Icons.down,
  getSinglePickerItems: Services.getIssueLocations,
  singlePickerListName: 'locations',
  singlePickerNameField: 'name',
  singlePickerValueField: 'code',
} as const;
