import {passwordAsked, passwordGiven, passwordNotAsked} from '../server/afterPassword';
import {ServiceError} from '../server/ServiceError';
import {Loadable} from './Loadable';
import {pressOnce} from './pressOnce';

/** A request whose answer comes when the test says so. */
const pending = <Data>() => {
  let answer!: (data: Data) => void;
  let fail!: (error: unknown) => void;
  const promise = new Promise<Data>((resolve, reject) => {
    answer = resolve;
    fail = reject;
  });
  return {promise, answer, fail};
};

describe('a press', () => {
  it('counts again only when its request has ended, also when that failed', async () => {
    const request = pending<void>();
    const send = jest.fn(() => request.promise);
    const press = pressOnce(send);

    const first = press();
    await press();
    expect(send).toHaveBeenCalledTimes(1);

    request.fail(new Error('refused'));
    await expect(first).rejects.toThrow('refused');
    await expect(press()).rejects.toThrow('refused');
    expect(send).toHaveBeenCalledTimes(2);
  });
});

describe('something loaded', () => {
  it('shows the answer to the latest question, whichever comes last', async () => {
    const [older, newer] = [pending<string>(), pending<string>()];
    const rows = new Loadable<string>();
    const loads = [rows.load(() => older.promise), rows.load(() => newer.promise)];
    newer.answer('newer');
    await loads[1];
    older.fail(new Error('older'));
    await loads[0];
    expect(rows.state).toMatchObject({data: 'newer', error: undefined, loading: false});
  });

  it('stays when loading it again fails', async () => {
    const rows = new Loadable<string>();
    await rows.load(() => Promise.resolve('rows'));
    await rows.load(() => Promise.reject(new Error('no connection')));
    expect(rows.state).toMatchObject({data: 'rows', error: new Error('no connection'), loading: false});
  });

  it('comes after all when the session had ended and the customer has logged in again', async () => {
    const expired = new ServiceError({data: {error: {key: 'session_expire_error'}}});
    const request = jest.fn().mockRejectedValueOnce(expired).mockResolvedValue('rows');
    passwordAsked();
    const rows = new Loadable<string>();
    const load = rows.load(request);
    await Promise.resolve();
    expect(request).toHaveBeenCalledTimes(1);
    passwordGiven();
    await load;
    expect(rows.state).toMatchObject({data: 'rows', error: undefined, loading: false});
  });

  it('is not asked for again when nobody could be asked for the password', async () => {
    const request = jest
      .fn()
      .mockRejectedValue(new ServiceError({data: {error: {key: 'session_expire_error'}}}));
    passwordAsked();
    const rows = new Loadable<string>();
    const load = rows.load(request);
    await Promise.resolve();
    passwordNotAsked();
    await load;
    expect(request).toHaveBeenCalledTimes(1);
    expect(rows.state.error).toBeDefined();
  });

  it('no longer changes an owner that has gone', async () => {
    const answer = pending<string>();
    const onChange = jest.fn();
    const rows = new Loadable<string>();
    rows.watch(onChange);
    const load = rows.load(() => answer.promise);
    onChange.mockClear();
    rows.forget();
    answer.answer('too late');
    await load;
    expect(onChange).not.toHaveBeenCalled();
  });
});
