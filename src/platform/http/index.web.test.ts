import {sendRequest} from './';
import {fetchResponse} from './fetchResponse';

jest.mock('./fetchResponse');

test('goes through the host of the page, which passes the session on', async () => {
  const cookies = ['id=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT', 'node=2'];
  jest.mocked(fetchResponse).mockResolvedValue({
    status: 200,
    headers: {'x-set-cookie': JSON.stringify(cookies)},
    body: '',
  });
  const response = await sendRequest({
    method: 'GET',
    url: 'https://bank.test:8443/api/list?name=a%20b',
    headers: {Cookie: 'id=0', lang: 'fa_ir'},
  });
  expect(jest.mocked(fetchResponse).mock.calls[0]![0]).toMatchObject({
    url: 'http://localhost/bank/api/list?name=a%20b',
    headers: {'x-cookie': 'id=0', lang: 'fa_ir'},
  });
  expect(response.headers).toEqual({'set-cookie': cookies});
});
