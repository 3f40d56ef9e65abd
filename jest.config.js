const alias = { "^@/(.*)$": "<rootDir>/src/$1" };

module.exports = {
  projects: [
    {
      displayName: "app",
      preset: "jest-expo/android",
      resolver: "react-native-worklets/jest/resolver",
      setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/src/platform/jestSetup.js"],
      testMatch: ["<rootDir>/src/**/*.test.{ts,tsx}"],
      moduleNameMapper: {
        ...alias,
        // What it offers React Native are ES modules, which Jest leaves unread.
        "^react-redux$": "<rootDir>/node_modules/react-redux/dist/cjs/index.js",
      },
    },
    {
      displayName: "node",
      testEnvironment: "node",
      testMatch: ["<rootDir>/{simulator,scripts}/**/*.test.ts"],
      moduleNameMapper: alias,
    },
  ],
};
