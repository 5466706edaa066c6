/** What React Native tells the phone of a value that it animates, or computes from others. Each type has some of these. */
export interface AnimatedConfig {
  type: string;
  value?: number;
  offset?: number;
  /** The values behind a view's properties, styles and moves. */
  props?: Record<string, number>;
  style?: Record<string, number>;
  transforms?: {property: string; nodeTag?: number; value?: unknown}[];
  /** What an operation such as "addition" takes. */
  input?: number[];
  /** How an interpolation leads from one value to another. */
  inputRange?: number[];
  outputRange?: unknown[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
}

/** An event of a view that sets a value, such as a scroll view's place. */
interface Source {
  nativeEventPath: string[];
  animatedValueTag: number;
}

const OPERATIONS: Record<string, (one: number, other: number) => number> = {
  addition: (one, other) => one + other,
  subtraction: (one, other) => one - other,
  multiplication: (one, other) => one * other,
  division: (one, other) => one / other,
};

const interpolate = (value: number, config: AnimatedConfig): unknown => {
  const {inputRange = [], outputRange = [], extrapolateLeft, extrapolateRight} = config;
  const behind = inputRange.findIndex((end, index) => index > 0 && value <= end);
  const index = behind < 0 ? inputRange.length - 1 : behind;
  const [begin, end] = [inputRange[index - 1]!, inputRange[index]!];
  const [from, to] = [outputRange[index - 1], outputRange[index]];
  let share = begin === end ? 0 : (value - begin) / (end - begin);
  if (extrapolateLeft === 'clamp') share = Math.max(0, share);
  if (extrapolateRight === 'clamp') share = Math.min(1, share);
  return typeof from === 'number' ? from + (Number(to) - from) * share : share < 0.5 ? from : to;
};

/** The animations that the phone runs beside the app's code: where they have led the views. */
export class AnimatedNodes {
  /** How often a view may have been moved. */
  changes = 0;
  private readonly nodes = new Map<number, AnimatedConfig>();
  private readonly parents = new Map<number, number>();
  /** The nodes that give a view its properties. */
  private readonly views = new Map<number, Set<number>>();
  private readonly sources = new Map<number, Source[]>();

  create(node: number, config: AnimatedConfig): void {
    this.nodes.set(node, {...config});
  }

  connect(parent: number, child: number): void {
    this.parents.set(child, parent);
  }

  attach(node: number, view: number): void {
    this.changes++;
    this.views.set(view, (this.views.get(view) ?? new Set()).add(node));
  }

  detach(node: number, view: number): void {
    this.changes++;
    this.views.get(view)?.delete(node);
  }

  set(node: number, change: Pick<AnimatedConfig, 'value' | 'offset'>): void {
    this.changes++;
    Object.assign(this.nodes.get(node) ?? {}, change);
  }

  follow(view: number, source: Source): void {
    this.sources.set(view, [...(this.sources.get(view) ?? []), source]);
  }

  /** Something has happened to a view. */
  hear(view: number, event: unknown): void {
    for (const {nativeEventPath, animatedValueTag} of this.sources.get(view) ?? []) {
      const value = nativeEventPath.reduce<unknown>(
        (part, name) => (part as Record<string, unknown> | undefined)?.[name],
        event,
      );
      if (typeof value === 'number') this.set(animatedValueTag, {value});
    }
  }

  /** The properties that the animations have given to a view, if there are any. */
  propsOf(view: number): Record<string, unknown> | undefined {
    const nodes = this.views.get(view);
    return (
      nodes && (Object.assign({}, ...[...nodes].map(node => this.valueOf(node))) as Record<string, unknown>)
    );
  }

  private valueOf(tag: number): unknown {
    const node = this.nodes.get(tag);
    if (!node) return undefined;
    const {type, value = 0, offset = 0, props = {}, style = {}, transforms = [], input = []} = node;
    const valuesOf = (nodes: Record<string, number>) =>
      Object.fromEntries(Object.entries(nodes).map(([name, child]) => [name, this.valueOf(child)]));
    if (type === 'props') {
      const {style: ownStyle, ...others} = valuesOf(props);
      return {...others, ...(ownStyle as object | undefined)};
    }
    if (type === 'style') return valuesOf(style);
    if (type === 'transform')
      return transforms.map(({property, nodeTag, value: fixed}) => ({
        [property]: nodeTag === undefined ? fixed : this.valueOf(nodeTag),
      }));
    if (type === 'interpolation') return interpolate(Number(this.valueOf(this.parents.get(tag) ?? -1)), node);
    const operation = OPERATIONS[type];
    return operation ? input.map(child => Number(this.valueOf(child))).reduce(operation) : value + offset;
  }
}
