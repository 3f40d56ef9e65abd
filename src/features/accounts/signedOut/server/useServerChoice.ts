import { useRef, useState } from "react";
import { setIsTester, setServer } from "@/cloud/credentials";
import { AppConfig } from "@/config/AppConfig";
import { userSetIsTester } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";

const TAPS_NEEDED = 8;
const { multiServers } = AppConfig;

/** The last entry has no address of its own: the tester types one. */
export const isCustomServer = (index: number) => index === multiServers.length - 1;

const storeServer = (index: number, customAddress: string) =>
  setServer(isCustomServer(index) ? customAddress : (multiServers[index]?.url ?? customAddress));

interface ServerChoiceOptions {
  /** Stores each choice as it is made, for a screen that submits nothing. */
  storesAtOnce?: boolean;
}

/** The hidden choice of a server, which testers open with eight taps. */
export function useServerChoice({ storesAtOnce = false }: ServerChoiceOptions = {}) {
  const taps = useRef(0);
  const [isOpen, setOpen] = useState(false);
  const [selectedServerIndex, setIndex] = useState(0);
  const [customAddress, setCustomAddress] = useState("");

  /** Counts a tap, and returns whether the choice is open now. */
  const tap = () => {
    taps.current += 1;
    const opens = taps.current >= TAPS_NEEDED;
    if (opens) setOpen(true);
    return opens;
  };

  /** Makes the chosen server the one that every later request goes to. */
  async function checkMultiServer(): Promise<true> {
    if (isOpen) await storeServer(selectedServerIndex, customAddress);
    return true;
  }

  const selector = {
    selectedServerIndex,
    onSelectServer: (index: number) => {
      setIndex(index);
      if (storesAtOnce && index !== selectedServerIndex) storeServer(index, customAddress);
    },
    customServerHandler: (address: string) => {
      setCustomAddress(address);
      if (storesAtOnce && isCustomServer(selectedServerIndex)) storeServer(selectedServerIndex, address);
    },
  };

  return { isOpen, tap, checkMultiServer, selector };
}

/** Remembers, until the next sign-out, that the user is a tester. */
export function useBecomeTester() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(userSetIsTester(true));
    setIsTester(true);
  };
}
