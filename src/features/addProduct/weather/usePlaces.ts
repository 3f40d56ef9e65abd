import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { codeOf, succeeded } from "@/cloud/results";

/** A town for which there is a weather report. */
export interface WeatherPlace {
  id: string | number;
  text: string;
}

type PlaceList = WeatherPlace[] | "loading" | "failed";

const NOT_FOUND = 404;

/** Resolves to an empty list if the cloud has no such file, because some countries have no places. */
async function loadPlaces(endpoint: string): Promise<PlaceList> {
  const result = await Api.getStaticFile<WeatherPlace[]>(endpoint);
  if (codeOf(result) === NOT_FOUND) return [];
  const places = succeeded(result) && result.res?.data;
  return Array.isArray(places) ? places : "failed";
}

/** The places in one of the cloud's files, and how to ask for them once more. */
export function usePlaces(endpoint: string) {
  const [request, setRequest] = useState({ endpoint });
  const [places, setPlaces] = useState<PlaceList>("loading");
  if (request.endpoint !== endpoint) setRequest({ endpoint });

  useEffect(() => {
    let isCurrent = true;
    setPlaces("loading");
    loadPlaces(request.endpoint).then((list) => {
      if (isCurrent) setPlaces(list);
    });
    return () => {
      isCurrent = false;
    };
  }, [request]);

  return { places, reload: () => setRequest({ endpoint }) };
}
