/*
 * Starts the sandbox from the command line and prints where it is and how to log in.
 */
import {DEMO_PIN} from './people';
import {startSandbox} from './server';
import {ONE_TIME_CODE} from './world';

startSandbox({port: Number(process.env.PORT ?? 4700), webRoot: process.argv[2]}).then(
  ({url}) => {
    console.log(`Velune is at ${process.env.CLIENT_URL ?? url}

Log in with 081-234-5678 (Somchai) or 089-876-5432 (Malee).
PIN ${DEMO_PIN}, one-time code ${ONE_TIME_CODE}. More people: sandbox/README.md`);
  },
  error => {
    // Only sets the exit code, so the message can still be written out.
    console.error(String(error));
    process.exitCode = 1;
  },
);
