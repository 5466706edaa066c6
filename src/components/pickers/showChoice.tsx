import type {ModalOptions} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {SearchHeader} from '../overlays/headers/SearchHeader';

interface ChoiceOptions extends Pick<
  ModalOptions,
  'title' | 'innerView' | 'closeOnBackdropClick' | 'onShow' | 'onClose'
> {
  /** Without this, the sheet has no search field. The rows are drawn again after each call. */
  onSearch?: (text: string) => void;
}

/** Opens the sheet of a picker, with rows that can be searched. */
export const showChoice = ({onSearch, ...options}: ChoiceOptions): void =>
  showModal({
    bottomSheet: true,
    innerViewPadding: 0,
    closeOnBackdropClick: false,
    useScrollView: false,
    customHeader:
      onSearch &&
      (sheet => (
        <SearchHeader
          modalRef={sheet}
          title={options.title}
          onChangeText={text => {
            onSearch(text);
            sheet.updateInnerView();
          }}
        />
      )),
    ...options,
  });
