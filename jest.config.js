/** Tests use the browser's version of each module (`index.web.ts`), as the journeys do. */
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/bank', '<rootDir>/tools'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/tools/artwork/node_modules'],
  // Babel must transform the packages named here, which ship as ES modules or as source.
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@noble|@peculiar|asn1js|bytestreamjs|pkijs)/?)',
  ],
  moduleNameMapper: {
    '^build/configuration$': '<rootDir>/builds/narvan.json',
    '^build/customer/(.*)$': '<rootDir>/src/Images/customer/narvan/$1',
  },
  // The machine may be busy with other work.
  testTimeout: 30_000,
  setupFilesAfterEnv: ['<rootDir>/tools/jest.setup.ts'],
};
