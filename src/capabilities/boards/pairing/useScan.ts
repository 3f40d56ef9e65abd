import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import type { BluetoothPairing } from "@/config/products/pairing";
import { appPresence } from "@/platform/appPresence";
import { isReadable } from "../link/boardText";
import { useBleWizard } from "../wizard/BleWizardContext";

interface ScanInput {
  /** Bluetooth is on, and may be used. */
  canStart: boolean;
  strictType?: boolean;
  productReferences?: string[];
  addProduct: (product: BluetoothPairing) => void;
}

/** Searches whenever the page comes to the front, then pairs the board that the user confirms. */
export function useScan({ canStart, addProduct, ...options }: ScanInput) {
  const { startScan, stopScanMe, scanResult, foundDevice, connectDevice, read } = useBleWizard();
  const isFocused = useIsFocused();
  const [pairing, setPairing] = useState<"no" | "running" | "failed">("no");
  /** The number of the latest attempt to pair. It changes when the attempt ends: a late answer no longer counts. */
  const attempt = useRef(0);
  const search = useEffectEvent(() => startScan(options));

  const endAttempt = useCallback((outcome: "no" | "failed") => {
    attempt.current += 1;
    setPairing(outcome);
  }, []);

  const searchAgain = useEffectEvent(() => {
    if (pairing === "no" && !scanResult) search();
  });
  useEffect(() => {
    if (!canStart || !isFocused) return;
    endAttempt("no");
    search();
    // A locked phone hears no boards.
    let isDeaf = false;
    const stopListening = appPresence.subscribe((state) => {
      if (state === "background") isDeaf = true;
      if (state !== "active" || !isDeaf) return;
      isDeaf = false;
      searchAgain();
    });
    return () => {
      stopListening();
      // The page still shows what it did until the next one covers it.
      attempt.current += 1;
      stopScanMe();
    };
  }, [canStart, isFocused, stopScanMe, endAttempt]);

  const pair = async () => {
    if (!foundDevice) return;
    attempt.current += 1;
    const mine = attempt.current;
    setPairing("running");
    const isPaired = (await connectDevice(undefined, true)) && isReadable(await read("BOARD_MODEL", true));
    if (mine !== attempt.current) return;
    if (isPaired) addProduct(foundDevice);
    else endAttempt("failed");
  };

  const stageOfSearch = scanResult === null ? "searching" : scanResult ? "found" : "notFound";
  const stages = { no: stageOfSearch, running: "pairing", failed: "failed" } as const;
  return { stage: stages[pairing], pair };
}
