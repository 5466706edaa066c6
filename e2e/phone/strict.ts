/** A part of the phone that isn't there, or isn't played here, is a fault as soon as the app reaches for it. */
export const strict = <Part extends object>(name: string, part: Part, faults: Set<string>): Part =>
  new Proxy(part, {
    get: (target, key) => {
      if (typeof key === 'string' && !(key in target)) faults.add(`The phone has no ${name}.${key}`);
      return Reflect.get(target, key) as unknown;
    },
  });
