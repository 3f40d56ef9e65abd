/** Addresses and numbers that the maker changes without touching code or texts. */
export const settings = {
  /** The maker's page about gate motors: manuals and maintenance. */
  gateMotorPageUrl: "https://www.kyvo.example/gate-motors",
};
