import {nothing, route} from '../route';

export const packageRoutes = [
  // Stands in for the APK of the newest version. The phone that the tests play reads only these two facts.
  route('open', 'get', 'packages/:name.apk', nothing, ({bank, request}) => ({
    name: request.params.name,
    signer: bank.packageSigner,
  })),
];
