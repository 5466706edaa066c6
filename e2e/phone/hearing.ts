import type {View} from './views';

/** What neither shows nor is heard. */
export const isHidden = ({props}: View): boolean =>
  props.opacity === 0 ||
  props.pointerEvents === 'none' ||
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants';

export const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** What a screen reader says of a view that it stops at. */
const heardOf = (view: View): string => {
  if (isHidden(view)) return '';
  const {accessibilityLabel: label} = view.props;
  if (typeof label === 'string' && label !== '') return label;
  return view.kind === 'RCTText' ? textOf(view) : view.children.map(heardOf).join(' ').trim();
};

/** Tells what a screen reader can't name, or would say twice. */
export const findUnheard = (view: View): string | undefined => {
  const {accessible, accessibilityLabel, accessibilityHint, accessibilityRole, role} = view.props;
  const heard = heardOf(view);
  if (accessible && !heard) return `Has no name: ${JSON.stringify(accessibilityRole ?? role ?? view.kind)}`;
  if (heard && accessibilityHint === heard) return `Is said twice: ${heard}`;
  const isForTests = accessibilityLabel && !accessible && view.kind === 'RCTView';
  if (isForTests && !(role ?? accessibilityRole) && view.props.importantForAccessibility !== 'no')
    return `Is said, but is no more than a frame: ${heard}`;
  return undefined;
};
