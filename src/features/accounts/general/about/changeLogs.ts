export interface ChangeLog {
  version: string;
  /** "YYYY-MM-DD"; "XX" stands for a month or day that is not settled. */
  date: string;
  /** For users. */
  changes?: string[];
  /** For testers. */
  devChanges: string[];
}

/** What changed in each release, the newest first. */
export const changeLogs: ChangeLog[] = [
  {
    version: "1.0.0",
    date: "2026-12-26",
    changes: [
      "Tous vos appareils connectés sur un seul écran",
      "Compte : inscription, profil, mot de passe, téléphones connectés et code Google Home",
      "Service client : accès à votre compte à arrêter quand vous le souhaitez",
    ],
    devChanges: ["Options de test : objets et catégories de développement, maintenance du moteur"],
  },
  {
    version: "0.2.0 préversion",
    date: "2026-12-25",
    changes: ["L'état des appareils se met à jour en direct"],
    devChanges: ["Canal d'événements : reconnexion et rechargement après une coupure"],
  },
  {
    version: "0.1.0 préversion",
    date: "2026-12-25",
    devChanges: ["Choix du serveur sur l'écran de connexion"],
  },
];
