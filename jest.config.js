/** The browser's form of every facility, as the app runs in Chromium. */
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/bank', '<rootDir>/tools'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/tools/artwork/node_modules'],
  moduleNameMapper: {
    '^build/configuration$': '<rootDir>/builds/narvan.json',
    '^build/customer/(.*)$': '<rootDir>/src/Images/customer/narvan/$1',
  },
  setupFilesAfterEnv: ['<rootDir>/tools/jest.setup.ts'],
};
