import type { AnimationDocument } from "@/animations";
import * as scenes from "@/animations/autoLearnScenes";
import { findEntry } from "@/config/findEntry";

const sceneTable: Record<string, AnimationDocument> = {
  phase_0: scenes.autoLearnSceneDouble_0,
  phase_1: scenes.autoLearnSceneDouble_1,
  phase_2: scenes.autoLearnSceneDouble_2,
  phase_3: scenes.autoLearnSceneDouble_3,
  "QVN-438102_0": scenes.autoLearnSceneSliding_0,
  "QVN-438102_1": scenes.autoLearnSceneSliding_0,
  "QVN-438102_2": scenes.autoLearnSceneSliding_1,
  "QVN-438102_3": scenes.autoLearnSceneSliding_2,
  Single_0: scenes.autoLearnSceneSingle_0,
  Single_1: scenes.autoLearnSceneSingle_1,
  Single_2: scenes.autoLearnSceneSingle_2,
  Single_3: scenes.autoLearnSceneSingle_3,
};

/** The animation of a phase. Models without scenes of their own share those of a gate with two leaves. */
export function sceneOf(phase: string, motorType: string, isSingle: boolean): AnimationDocument | undefined {
  if (isSingle) return findEntry(sceneTable, `Single_${phase}`);
  return findEntry(sceneTable, `${motorType}_${phase}`, `phase_${phase}`);
}
