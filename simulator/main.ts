/*
 * Starts the simulator on the port named by PORT, or on the default one, and prints its address.
 */
import { startSimulator } from "./simulator";

const DEFAULT_PORT = 8321;

async function main(): Promise<void> {
  const wanted = Number(process.env.PORT || DEFAULT_PORT);
  // The range is negated so that NaN, which a PORT of "abc" gives, is turned down as well.
  if (!(wanted >= 0 && wanted < 65536)) {
    console.error(`PORT is a number below 65536, not "${process.env.PORT}".`);
    process.exit(1);
  }
  const { port } = await startSimulator(wanted, process.env.APP_DEV_SERVER);
  if (port !== wanted) console.log(`Port ${wanted} is busy; taking ${port} instead.`);
  console.log(`Kyvo runs at http://localhost:${port}/`);
  console.log("Sign in with demo@kyvo.test, password demo1234.");
}

void main();
